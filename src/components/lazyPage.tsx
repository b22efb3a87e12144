import {type ComponentType, lazy} from 'react';

type Load<Props> = () => Promise<{default: ComponentType<Props>}>;

const PAUSE_MS = 1000;
const pause = () => new Promise(resolve => setTimeout(resolve, PAUSE_MS));

/** The page's script did not arrive: the connection's fault, not the page's. */
export const isScriptMissing = (error: unknown) =>
  error instanceof Error && error.name === 'AsyncRequireError';

/** Prepares another loading of each page that could not be loaded. */
const failed = new Set<() => void>();

/** React remembers a failed loading for good. After this call the pages load again when they draw. */
export function forgetFailedPages() {
  failed.forEach(renew => renew());
  failed.clear();
}

/** A page, or a sheet, whose code loads on first use. A short gap in the connection goes unnoticed. */
export function lazyPage<Props extends object>(load: Load<Props>) {
  const attempt = () =>
    lazy(() =>
      load()
        .catch(() => pause().then(load))
        .catch((error: unknown) => {
          failed.add(() => (Page = attempt()));
          throw error;
        }),
    );
  let Page = attempt();
  return function LazyPage(props: Props) {
    return <Page {...props} />;
  };
}
