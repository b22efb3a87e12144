// Takes apart the file that the bundler fills with everything that two or more pages use. Every start
// would load it, and it grows with each feature. Afterwards a page brings what it needs: small pieces
// as copies (a module that is known already is ignored), larger ones as files shared with other pages.
// `src/device/sharedScripts` loads those files, by the list that ends up in the page.
import {createHash} from 'node:crypto';
import {readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';

const PAGE = 'dist/index.html';
const FOLDER = '/_expo/static/js/web/';
/** Below this size another request costs more than another copy. */
const WORTH_A_FILE = 20_000;

/** The modules of a built file: each starts a line, and ends in its number and what it requires. */
function readModules(file) {
  const text = readFileSync(`dist${FOLDER}${file}`, 'utf8');
  return text.split(/^(?=__d\()/m).map(code => {
    const end =
      /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\})?[^{}]*\})\);\s*(?:\/\/.*\s*|__r\(.*\s*)*$/.exec(
        code,
      );
    const {paths = {}, ...required} = end ? JSON.parse(end[2]) : {};
    const needs = Object.values(required).filter(id => !(id in paths));
    return {id: Number(end?.[1]), needs, code: code.trimEnd()};
  });
}

const files = readdirSync(`dist${FOLDER}`).filter(file => file.endsWith('.js'));
const common = files.find(file => file.startsWith('__common-'));
if (common) {
  takeApart(common);
}

function takeApart(commonFile) {
  const modules = new Map(readModules(commonFile).map(module => [module.id, module]));
  if (modules.has(NaN)) {
    throw new Error('The bundler writes its files differently now: adapt scripts/shareScripts.mjs');
  }

  /** What of the common file a list of modules needs, directly or through one another. */
  const neededBy = (list, found = new Set()) => {
    for (const id of list.flatMap(({needs}) => needs)) {
      if (modules.has(id) && !found.has(id)) {
        neededBy([modules.get(id)], found.add(id));
      }
    }
    return found;
  };
  const needs = new Map(
    files
      .filter(file => file !== commonFile && !file.startsWith('__expo'))
      .map(file => [file, neededBy(readModules(file))]),
  );

  // Modules that the same pages need belong together.
  const groups = new Map();
  for (const module of modules.values()) {
    const users = [...needs].filter(([, ids]) => ids.has(module.id)).map(([file]) => file);
    const group = groups.get(users.join()) ?? {users, code: ''};
    groups.set(users.join(), {users, code: `${group.code}${module.code}\n`});
  }

  const shared = {};
  for (const {users, code} of groups.values()) {
    const start = users.filter(file => file.startsWith('index-'));
    if (start.length > 0 || code.length < WORTH_A_FILE) {
      (start.length > 0 ? start : users).forEach(file => prepend(file, code));
    } else {
      const name = `shared-${createHash('md5').update(code).digest('hex')}.js`;
      writeFileSync(`dist${FOLDER}${name}`, code);
      users.forEach(file => (shared[FOLDER + file] ??= []).push(FOLDER + name));
    }
  }

  rmSync(`dist${FOLDER}${commonFile}`);
  const page = readFileSync(PAGE, 'utf8');
  const tag = `<script src="${FOLDER}${commonFile}" defer></script>`;
  if (!page.includes(tag)) {
    throw new Error('The page loads its scripts differently now: adapt scripts/shareScripts.mjs');
  }
  const list = `<script type="application/json" id="shared-scripts">${JSON.stringify(shared)}</script>`;
  writeFileSync(PAGE, page.replace(tag, list));
}

function prepend(file, code) {
  const path = `dist${FOLDER}${file}`;
  writeFileSync(path, code + readFileSync(path, 'utf8'));
}
