import {endSide, type Side} from '../base/sides';

/** Whether a text is in a script that runs right to left, judged by its first letter. */
export function isRtlText(text: string): boolean {
  return /^[\u0591-\u07FF\uFB1D-\uFDFD\uFE70-\uFEFF]/.test(text.trim());
}

/** Where a field cuts a value that is too long: it shows the end while focused, else the beginning. */
export function cutSide(value: string, focused: boolean, arabic: boolean): Side {
  return focused ? (isRtlText(value) ? 'right' : 'left') : endSide(arabic);
}
