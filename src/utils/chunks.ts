/** The items in groups of `size`; the last group may be shorter. */
export const chunks = <Item>(items: readonly Item[], size: number): Item[][] =>
  Array.from({length: Math.ceil(items.length / size)}, (_, group) =>
    items.slice(group * size, (group + 1) * size),
  );
