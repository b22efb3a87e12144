import type {ChosenQuotation, QuotedItem, ServiceQuotation} from '@/records/errand';
import type {Id} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

/** Nothing where the shop does not say how many there are, or what one costs. */
export const priceByUnits = ({unit_price, quantity}: QuotedItem) =>
  unit_price !== undefined && quantity ? unit_price * quantity : undefined;

/** Of the whole line; nothing where the shop names none. */
export const priceOf = (item: QuotedItem) => item.total_price ?? priceByUnits(item);

/** Nothing while one of them is not known. */
const sumOf = (amounts: (number | undefined)[]) =>
  amounts.every(amount => amount !== undefined)
    ? roundToCents(amounts.reduce((sum, amount) => sum + amount, 0))
    : undefined;

/** What the chosen items of a quotation come to. Its charges count with any choice. */
export function quotationTotal(quotation: ServiceQuotation, chosen: readonly Id[]) {
  const subtotal = sumOf(quotation.items.filter(({id}) => chosen.includes(id)).map(priceOf));
  const selected_quotation: ChosenQuotation = {
    ...quotation.sent,
    items: quotation.items.map(({id, sent}) => ({...sent, selected: chosen.includes(id)})),
  };
  return {
    subtotal,
    total: sumOf([subtotal, quotation.delivery_charge, quotation.service_charge]),
    selected_quotation,
  };
}
