// Takes apart the file that the bundler fills with everything that two or more pages use. Every start
// would load it, and it grows with each feature. Afterwards a page brings what it needs: small pieces
// as copies (a module that is known already is ignored), larger ones as files shared with other pages.
// Then each file is named by what it holds now, so that it can be cached for good. The scripts still
// ask for the bundler's names: `src/device/sharedScripts` translates, by a list in the page.
import {createHash} from 'node:crypto';
import {readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';

import {EXPORT_HELPERS, shortenExports} from './shortenExports.mjs';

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
let page = readFileSync(PAGE, 'utf8');
const sharedFiles = common ? takeApart(common) : {};

/** Each file once, and by page the positions of its files in that list, its own last. */
const list = {files: [], pages: {}};
const positionOf = file =>
  list.files.includes(file) ? list.files.indexOf(file) : list.files.push(file) - 1;
for (const file of files.filter(one => one !== common)) {
  const isOfStart = page.includes(FOLDER + file);
  const code = readFileSync(`dist${FOLDER}${file}`, 'utf8');
  rmSync(`dist${FOLDER}${file}`);
  const name = writeScript(
    file.replace(/-[\da-f]+\.js$/, ''),
    isOfStart ? EXPORT_HELPERS + code : code,
  );
  if (isOfStart) {
    page = page.replaceAll(FOLDER + file, FOLDER + name);
  } else {
    list.pages[file] = [...(sharedFiles[file] ?? []), name].map(positionOf);
  }
}
const listTag = `<script type="application/json" id="shared-scripts">${JSON.stringify(list)}</script>`;
writeFileSync(PAGE, page.replace('</body>', `${listTag}</body>`));

/** Writes a script in its final form, and gives its name. */
function writeScript(stem, code) {
  const short = shortenExports(code);
  const name = `${stem}-${createHash('md5').update(short).digest('hex').slice(0, 16)}.js`;
  writeFileSync(`dist${FOLDER}${name}`, short);
  return name;
}

/** Gives, by page, the shared files that it needs. */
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
    const start = users.filter(file => page.includes(FOLDER + file));
    if (start.length > 0 || code.length < WORTH_A_FILE) {
      (start.length > 0 ? start : users).forEach(file => prepend(file, code));
    } else {
      const name = writeScript('shared', code);
      users.forEach(file => (shared[file] ??= []).push(name));
    }
  }

  rmSync(`dist${FOLDER}${commonFile}`);
  const tag = `<script src="${FOLDER}${commonFile}" defer></script>`;
  if (!page.includes(tag)) {
    throw new Error('The page loads its scripts differently now: adapt scripts/shareScripts.mjs');
  }
  page = page.replace(tag, '');
  return shared;
}

function prepend(file, code) {
  const path = `dist${FOLDER}${file}`;
  writeFileSync(path, code + readFileSync(path, 'utf8'));
}
