import {type Ref, useLayoutEffect, useRef, useState} from 'react';
import type {View} from 'react-native';

import {answerWithEnter} from '../keys/index.web';

/**
 * For what lies above everything else: it takes the focus, unless something in it has it already. Once it has
 * gone, what had the focus before gets it back, unless another page covers that by now.
 */
export function useDialogFocus(): Ref<View> {
  const view = useRef<View>(null);
  // By the time of the effect, a field of the dialog may have taken it.
  const [before] = useState(() => document.activeElement);
  useLayoutEffect(() => {
    const dialog = view.current as unknown as HTMLElement;
    if (!dialog.contains(document.activeElement)) {
      dialog.tabIndex = -1;
      dialog.style.outline = 'none';
      dialog.focus({preventScroll: true});
    }
    const stopAnswering = answerWithEnter(dialog, '[role=alertdialog] button');
    return () => {
      stopAnswering();
      // What it has covered comes back into reach only after it.
      setTimeout(() => {
        const isFree = document.activeElement === document.body;
        if (isFree && before instanceof HTMLElement && !before.closest('[aria-hidden=true]')) {
          before.focus({preventScroll: true});
        }
      });
    };
  }, [before]);
  return view;
}
