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
