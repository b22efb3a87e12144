// Brings the loader that is extended here.
import 'expo';

type LoadScript = (path: string) => Promise<void>;
const scope = globalThis as {__loadBundleAsync?: LoadScript};

/** Written by `scripts/shareScripts.mjs`: by the bundler's name of a page, its positions in `files`. */
type ScriptList = {files: string[]; pages: Record<string, number[] | undefined>};

/** Lets the browser fetch a file that will run later. */
function fetchAhead(path: string) {
  const link = document.createElement('link');
  document.head.append(Object.assign(link, {rel: 'preload', as: 'script', href: path}));
}

/** Lets a page load the files that the release build has made of it. */
export function loadSharedScripts() {
  const load = scope.__loadBundleAsync;
  const list = document.getElementById('shared-scripts')?.textContent;
  if (!list || !load) {
    return;
  }
  const {files, pages} = JSON.parse(list) as ScriptList;
  scope.__loadBundleAsync = async path => {
    const folder = path.slice(0, path.lastIndexOf('/') + 1);
    const paths = pages[path.slice(folder.length)]?.map(at => `${folder}${files[at]}`) ?? [path];
    const [own = path] = paths.splice(-1);
    if (paths.length > 0) {
      // Run without what it needs, a page would stay broken: a shared file may be lost on the way.
      fetchAhead(own);
      await Promise.all(paths.map(load));
    }
    await load(own);
  };
}
