import {requireOptionalNativeModule} from 'expo';
import {useEffect} from 'react';

/** `modules/soft-input-mode`, which only Android has. */
const native = requireOptionalNativeModule<{set: (mode: number) => void}>('SoftInputMode');

/** How the window makes room for the keyboard. The numbers are Android's own. */
export const SoftInputMode = {
  ADJUST_RESIZE: 0x10,
  ADJUST_PAN: 0x20,
  set: (mode: number) => native?.set(mode),
};

let callers = 0;

/** The window shrinks above the keyboard while any caller shows, and pans again after the last. */
export function useResizingWindow() {
  useEffect(() => {
    callers += 1;
    SoftInputMode.set(SoftInputMode.ADJUST_RESIZE);
    return () => {
      callers -= 1;
      if (callers === 0) {
        SoftInputMode.set(SoftInputMode.ADJUST_PAN);
      }
    };
  }, []);
}
