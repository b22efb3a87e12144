import {globalValues} from '@/utils/globalValues';

let isInside = false;

/** What runs inside may take the lock again: it belongs to the same tap. */
function lock(run: () => void, ms = 1000) {
  if (globalValues.isNav && !isInside) {
    return;
  }
  globalValues.isNav = true;
  setTimeout(() => {
    globalValues.isNav = false;
  }, ms);
  isInside = true;
  try {
    run();
  } finally {
    isInside = false;
  }
}

/**
 * `lock(() => …)` opens something unless another opening is under way anywhere in the app, so that
 * two quick taps open one page. The lock falls by itself: the screen that took it may be gone.
 */
export const useNavigationLock = () => lock;
