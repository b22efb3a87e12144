// A Babel plugin. The bundler takes everything that a package's index names, the showcase included.
// This turns each import from the design system into one from the file that holds the piece.
const {readFileSync} = require('node:fs');
const path = require('node:path');

const PACKAGE = '@brevant/design-system';
const FOLDER = path.join(__dirname, '../design-system');

/** By exported name: the file that holds it. */
function readIndex() {
  const index = readFileSync(path.join(FOLDER, 'index.ts'), 'utf8');
  return new Map(
    [...index.matchAll(/export \{([^}]+)\} from '([^']+)'/g)].flatMap(([, names, file]) =>
      names.split(',').map(name => [name.trim(), path.join(FOLDER, file)]),
    ),
  );
}

module.exports = ({types}) => {
  const files = readIndex();
  const fileOf = ({imported, importKind}) => importKind !== 'type' && files.get(imported?.name);

  function split(declaration, from) {
    const {specifiers} = declaration.node;
    const direct = specifiers.filter(fileOf).map(specifier => {
      const file = path.relative(from, fileOf(specifier)).replaceAll(path.sep, '/');
      return types.importDeclaration([specifier], types.stringLiteral(`./${file}`));
    });
    const others = specifiers.filter(one => !fileOf(one) && one.importKind !== 'type');
    const rest =
      others.length > 0 ? [types.importDeclaration(others, declaration.node.source)] : [];
    declaration.replaceWithMultiple([...direct, ...rest]);
  }

  return {
    visitor: {
      Program(program, {filename}) {
        const declarations = program
          .get('body')
          .filter(({node}) => node.type === 'ImportDeclaration' && node.source.value === PACKAGE)
          .filter(({node}) => node.importKind !== 'type');
        declarations.forEach(declaration => split(declaration, path.dirname(filename)));
        if (declarations.length > 0) {
          program.scope.crawl();
        }
      },
    },
  };
};
