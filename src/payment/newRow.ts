import type {Id} from '@/records/shape';

/** The rows that a list did not have before. `earlier` are its ids from then. */
export function newRowsOf<Row>(rows: Row[], idOf: (row: Row) => Id | undefined, earlier: Id[]) {
  // Where the id is a time, two rows may share it.
  const known = earlier.map(String);
  return rows.filter(row => {
    const place = known.indexOf(String(idOf(row) ?? ''));
    known.splice(place, place < 0 ? 0 : 1);
    return place < 0;
  });
}

/**
 * The row that a payment in doubt has added to a list, out of those that would fit it. Without the ids from
 * before the payment it throws, because a fitting row may be an old one.
 */
export function newRowOf<Row>(
  fitting: Row[],
  idOf: (row: Row) => Id | undefined,
  earlier?: Id[],
): Row | undefined {
  if (fitting.length > 0 && !earlier) {
    throw new Error('What was found may be older than the payment.');
  }
  return newRowsOf(fitting, idOf, earlier ?? [])[0];
}
