import {useState} from 'react';

import type {ServiceQuotation} from '@/records/errand';

import {quotationTotal} from './quotationTotal';

/**
 * The items that the customer wants of a quotation, at first those of the preselected one. The choice
 * stays when the same quotations arrive again, and begins anew when they have changed.
 */
export function useSelection(quotation: ServiceQuotation, selected: ServiceQuotation) {
  const offer = JSON.stringify([quotation, selected]);
  const begin = () => ({offer, chosen: selected.items.map(({id}) => id)});
  const [state, setState] = useState(begin);
  const current = state.offer === offer ? state : begin();
  if (current !== state) {
    setState(current);
  }
  const {chosen} = current;
  const toggleItemSelection = (id: number) =>
    setState({
      offer,
      chosen: chosen.includes(id) ? chosen.filter(one => one !== id) : [...chosen, id],
    });
  return {chosen, toggleItemSelection, ...quotationTotal(quotation, chosen)};
}
