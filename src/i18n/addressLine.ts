import {HOME_COUNTRY_NAMES} from '@/constants/buildSettings';
import {isRTL} from '@/device/direction';

import {ARABIC_LETTER, inOwnOrder, leftToRight, RIGHT_TO_LEFT_MARK} from './bidi';

/** The parts between the commas, without the home country at the end. */
export function partsOf(text: string): string[] {
  const parts = text
    .split(/[,،]/)
    .map(part => part.trim())
    .filter(Boolean);
  const isAtHome = parts.length > 1 && HOME_COUNTRY_NAMES.includes(parts.at(-1) ?? '');
  return isAtHome ? parts.slice(0, -1) : parts;
}

/** Joins neighbouring Latin parts with a Latin comma, so that they keep their order in Arabic. */
function runsOf(parts: readonly string[]): string[] {
  const runs: string[] = [];
  for (const part of parts) {
    const last = runs.at(-1);
    if (last !== undefined && !ARABIC_LETTER.test(last) && !ARABIC_LETTER.test(part)) {
      runs.splice(-1, 1, `${last}, ${part}`);
    } else {
      runs.push(part);
    }
  }
  return runs;
}

/**
 * Among Arabic parts a Latin one would turn the whole line, and draw the numbers beside it to its own
 * side: each run stands for itself, in a line that begins at the right.
 */
export function joinParts(parts: readonly string[]): string {
  // Nothing stays empty in Arabic too: its direction marks would count as a text.
  if (!isRTL() || parts.length === 0) {
    return parts.join(', ');
  }
  return parts.some(part => ARABIC_LETTER.test(part))
    ? RIGHT_TO_LEFT_MARK + runsOf(parts).map(inOwnOrder).join('، ')
    : leftToRight(parts.join(', '));
}

/** An address as the reader expects it to be written. */
export const readable = (address: string | null | undefined): string =>
  joinParts(partsOf(address ?? ''));
