// Brings the loader that is extended here.
import 'expo';

type LoadScript = (path: string) => Promise<void>;
const scope = globalThis as {__loadBundleAsync?: LoadScript};

/** By page: the files with what it shares with other pages. The release build writes this list. */
const list = document.getElementById('shared-scripts')?.textContent;

/** Lets a page wait for the files that it shares with others. */
export function loadSharedScripts() {
  const load = scope.__loadBundleAsync;
  if (!list || !load) {
    return;
  }
  const shared = JSON.parse(list) as Record<string, string[] | undefined>;
  scope.__loadBundleAsync = async path => {
    await Promise.all((shared[path] ?? []).map(load));
    await load(path);
  };
}
