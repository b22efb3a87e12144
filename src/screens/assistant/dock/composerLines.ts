import {wp} from '@/utils/sizing';

/** The width of a letter, and the fewest that count as a line. */
const LETTER = 8.1;
const SHORTEST_LINE = 12;
const SHELL_SIDES = 24;
const FIELD_SIDES = 82;

/** About how many lines a text takes in the composer, before it is drawn. */
export function composerVisualLineCount(text = '', width: number, reservedWidth: number): number {
  if (text.trim() === '') {
    return 0;
  }
  const usable = Math.max(width - wp(SHELL_SIDES) - reservedWidth - wp(FIELD_SIDES), 0);
  const lineLength = Math.max(Math.floor(usable / LETTER), SHORTEST_LINE);
  return text
    .split('\n')
    .reduce((lines, piece) => lines + Math.max(1, Math.ceil(piece.length / lineLength)), 0);
}
