import {type Ref, useLayoutEffect, useRef} from 'react';
import type {View} from 'react-native';

/**
 * For what lies above everything else: it takes the focus, unless something in it has it already. Once it has
 * gone, what had the focus before gets it back.
 */
export function useDialogFocus(): Ref<View> {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const dialog = view.current as unknown as HTMLElement;
    const before = document.activeElement;
    if (!dialog.contains(before)) {
      dialog.tabIndex = -1;
      dialog.style.outline = 'none';
      dialog.focus({preventScroll: true});
    }
    return () => {
      // What it has covered comes back into reach only after it.
      setTimeout(() => {
        if (document.activeElement === document.body && before instanceof HTMLElement) {
          before.focus({preventScroll: true});
        }
      });
    };
  }, []);
  return view;
}
