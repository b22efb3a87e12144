import {type ComponentType, createElement, lazy} from 'react';

import {wait} from '@/utils/wait';

type Load<Props> = () => Promise<{default: ComponentType<Props>}>;

const PAUSE_MS = 1000;
/** A developer's page is compiled when it is first opened. */
const PATIENCE_MS = __DEV__ ? 180_000 : 15_000;

/** The page's script did not arrive: the connection's fault, not the page's. */
export const isScriptMissing = (error: unknown) =>
  error instanceof Error && error.name === 'AsyncRequireError';

/** A script that hangs counts as missing, so that the customer can try again. */
async function inTime<Value>(loading: Promise<Value>): Promise<Value> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    const error = Object.assign(new Error('The script hangs'), {name: 'AsyncRequireError'});
    timer = setTimeout(() => reject(error), PATIENCE_MS);
  });
  return Promise.race([loading, tooLate]).finally(() => clearTimeout(timer));
}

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
      inTime(load().catch(() => wait(PAUSE_MS).then(load))).catch((error: unknown) => {
        failed.add(() => (Page = attempt()));
        throw error;
      }),
    );
  let Page: ComponentType<Props> = attempt();
  let isInUse = false;
  const pageToDraw = () => {
    isInUse = true;
    return Page;
  };
  function LazyPage(props: Props) {
    return createElement(pageToDraw(), props);
  }
  /** Loads ahead, so that the page draws at once. After a failure it loads when it is needed. */
  const preload = () =>
    load().then(
      loaded => {
        Page = isInUse ? Page : loaded.default;
      },
      () => {},
    );
  return Object.assign(LazyPage, {preload});
}
