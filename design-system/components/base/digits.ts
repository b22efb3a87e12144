/** Keeps the digits 0 to 9, at most `maxCount` of them. */
export function sanitizeDigits(text: string, maxCount: number): string {
  return text.replace(/[^0-9]/g, '').slice(0, Math.max(0, maxCount));
}

/** Lengths of the groups in which a number of `digitCount` digits is written. */
export function computeGroupLengths(digitCount: number): number[] {
  const groups: number[] = [];
  let rest = digitCount;
  // A single digit never stands alone behind a group of three.
  while (rest > 4) {
    groups.push(3);
    rest -= 3;
  }
  return rest > 0 ? [...groups, rest] : groups;
}

/** The digits of each group; short or empty where they run out. */
export function splitGroups(digits: string, groups: readonly number[]): string[] {
  let rest = digits;
  return groups.map(length => {
    const slice = rest.slice(0, length);
    rest = rest.slice(length);
    return slice;
  });
}

/** The groups with single spaces between them, and none behind the last digit. */
export function formatDigits(digits: string, groups: readonly number[]): string {
  return splitGroups(digits, groups)
    .filter(slice => slice !== '')
    .join(' ');
}
