/**
 * The row that a payment in doubt has added to a list, out of those that would fit it. `earlier` are the
 * list's ids from before the payment; without them it throws, because a fitting row may be an old one.
 */
export function newRowOf<Row, Id>(fitting: Row[], idOf: (row: Row) => Id, earlier?: Id[]) {
  if (fitting.length > 0 && !earlier) {
    throw new Error('What was found may be older than the payment.');
  }
  // Where the id is a time, two rows may share it.
  const known = [...(earlier ?? [])];
  return fitting.find(row => {
    const place = known.indexOf(idOf(row));
    known.splice(place, place < 0 ? 0 : 1);
    return place < 0;
  });
}
