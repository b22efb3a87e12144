import type {CartProduct} from '@/records/cart';

const chosenIds = (entries: {id?: number; added?: boolean}[]) =>
  entries
    .filter(({added}) => added)
    .map(({id}) => String(id))
    .sort()
    .join(',');

/** Names a line by its content, which outlasts the removal of the lines before it. */
export const cartRowSignature = (line: CartProduct) =>
  [
    line.id,
    line.product_id,
    chosenIds(line.optionList.flatMap(({options}) => options)),
    chosenIds(line.adonsList),
    chosenIds(line.removeList),
    line.comments,
  ].join('_');

/** Lines that differ only in their greeting share a signature. */
export function rowKeys(lines: readonly CartProduct[]): string[] {
  const signatures = lines.map(cartRowSignature);
  return signatures.map(
    (own, index) => `${own}_${signatures.slice(0, index).filter(other => other === own).length}`,
  );
}
