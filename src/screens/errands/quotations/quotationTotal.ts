import type {ChosenQuotation, ServiceQuotation} from '@/records/errand';
import {roundToCents} from '@/utils/price/cents';

/** What the chosen items of a quotation come to. Its charges count with any choice. */
export function quotationTotal(quotation: ServiceQuotation, chosen: readonly number[]) {
  const subtotal = quotation.items
    .filter(({id}) => chosen.includes(id))
    .reduce((sum, {total_price}) => sum + total_price, 0);
  const selected_quotation: ChosenQuotation = {
    ...quotation,
    items: quotation.items.map(item => ({...item, selected: chosen.includes(item.id)})),
  };
  return {
    subtotal: roundToCents(subtotal),
    total: roundToCents(subtotal + quotation.delivery_charge + quotation.service_charge),
    selected_quotation,
  };
}
