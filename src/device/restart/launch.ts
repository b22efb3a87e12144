import {storage} from '../storage';

const KEY = 'isLaunchUsedUp';

let isUsedUp = false;
let wasUsedUp: Promise<boolean> | undefined;

/** The app has acted on the link or notice that launched it. */
export function markLaunchUsedUp() {
  isUsedUp = true;
}

/** A restart keeps the process, and the phone then tells of the same launch once more. */
export async function rememberLaunch() {
  if (isUsedUp) {
    await storage.setItem(KEY, 'yes').catch(() => {});
  }
}

async function takeMark() {
  const isMarked = (await storage.getItem(KEY)) !== null;
  if (isMarked) {
    markLaunchUsedUp();
    await storage.removeItem(KEY);
  }
  return isMarked;
}

/** Whether this run is a restart, and the run before it has acted on the launch already. */
export const wasLaunchUsedUp = () => (wasUsedUp ??= takeMark().catch(() => false));
