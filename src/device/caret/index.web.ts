import {digitsOf} from '@/utils/digits';

import type {KeepCaret} from './types';

/** A browser moves the caret to the end whenever the text is replaced. */
export const keepCaret: KeepCaret = event => {
  const field = event.target as unknown as HTMLInputElement;
  const before = digitsOf(field.value.slice(0, field.selectionStart ?? undefined)).length;
  // By then React has written the new text.
  queueMicrotask(() => {
    const caret = new RegExp(`^(\\D*\\d){0,${before}}`).exec(field.value)?.[0].length ?? 0;
    field.setSelectionRange(caret, caret);
  });
};
