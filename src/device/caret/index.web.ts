import {digitsOf} from '@/utils/digits';

import {isRTL} from '../direction';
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

/** Half a finger: who aims at the first letter gets there. */
const NEAR = 16;

/**
 * A touch above the line, or behind a number in Arabic, puts the caret before the first letter. What is
 * typed next would make another number of it.
 */
function goOnBehindText({target, clientX}: MouseEvent) {
  if (!(target instanceof HTMLInputElement) || !target.value || target.selectionEnd !== 0) {
    return;
  }
  const pen = document.createElement('canvas').getContext('2d');
  if (pen) {
    const {font, direction, paddingLeft, paddingRight} = getComputedStyle(target);
    const box = target.getBoundingClientRect();
    const left = box.left + parseFloat(paddingLeft);
    const right = box.right - parseFloat(paddingRight);
    pen.font = font;
    const width = Math.min(pen.measureText(target.value).width, right - left);
    // In every language a text stands at the page's own side.
    const start = isRTL() ? right - width : left;
    const first = direction === 'rtl' ? start + width : start;
    const touched = Math.min(Math.max(clientX, left), right);
    if (Math.abs(touched - first) > NEAR) {
      target.setSelectionRange(target.value.length, target.value.length);
    }
  }
}

export function followCaret() {
  addEventListener('click', goOnBehindText, true);
  return () => removeEventListener('click', goOnBehindText, true);
}
