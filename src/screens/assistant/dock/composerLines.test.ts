import {wp} from '@/utils/sizing';

import {composerVisualLineCount} from './composerLines';

/** Leaves 300 points for the text: 37 letters a line. */
const WIDTH = 300 + wp(24) + wp(82) + 40;

it.each([
  ['', 0],
  [' \n\n ', 0],
  ['a\n', 2],
  ['a'.repeat(37), 1],
  ['a'.repeat(80), 3],
])('guesses how many lines %j takes', (text, lines) => {
  expect(composerVisualLineCount(text, WIDTH, 40)).toBe(lines);
});

it('never counts on less than twelve letters a line', () => {
  expect(composerVisualLineCount('a'.repeat(24), 0, 40)).toBe(2);
});
