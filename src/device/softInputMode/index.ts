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

/** The window shrinks above the keyboard while the caller shows, and pans again afterwards. */
export function useResizingWindow() {
  useEffect(() => {
    SoftInputMode.set(SoftInputMode.ADJUST_RESIZE);
    return () => SoftInputMode.set(SoftInputMode.ADJUST_PAN);
  }, []);
}
