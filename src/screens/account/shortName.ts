/** The initials that stand in for a picture: of the first two words. */
export const shortName = (name: string): string =>
  name
    .split(' ')
    .slice(0, 2)
    .map(([initial = '']) => initial)
    .join('');
