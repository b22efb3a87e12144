/** A copy in uniformly random order. */
export function shuffleReels<Entry>(list: readonly Entry[]): Entry[] {
  const shuffled = [...list];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const drawn = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[drawn]] = [shuffled[drawn] as Entry, shuffled[last] as Entry];
  }
  return shuffled;
}

export const reorderReelsWithFirst = <Entry>(
  list: readonly Entry[],
  first: Entry,
  keyOf: (entry: Entry) => unknown,
) => [first, ...shuffleReels(list.filter(entry => keyOf(entry) !== keyOf(first)))];
