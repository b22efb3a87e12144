import {useState} from 'react';

import {useKept} from '@/payment/useKept';
import type {ServiceQuotation} from '@/records/errand';
import {type Id, isSameId} from '@/records/shape';
import {errandSubject} from '@/store/errands/errandSubject';

import {quotationTotal} from './quotationTotal';

/**
 * The items that the customer wants of a quotation, at first those of the preselected one. What they
 * have ticked or unticked stays so, also when the quotations arrive again and differ, or the page is
 * opened again.
 */
export function useSelection(
  order_id: Id,
  quotation: ServiceQuotation,
  selected: ServiceQuotation,
) {
  const [tapped, setTapped] = useKept<Record<Id, boolean>>(
    [errandSubject(order_id)],
    `items of ${quotation.id}`,
    {},
  );
  const [begun, setBegun] = useState<Record<Id, boolean>>({});
  const isPreselected = (wanted: Id) => selected.items.some(({id}) => isSameId(id, wanted));
  // What an offer begins with stays too, once the first one names its items: another may take that place later.
  const unseen = quotation.items.filter(({id}) => begun[id] === undefined);
  if (unseen.length > 0 && selected.items.length > 0) {
    const seen = Object.fromEntries(unseen.map(({id}) => [id, isPreselected(id)]));
    setBegun({...begun, ...seen});
  }
  const isChosen = (id: Id) => tapped[id] ?? begun[id] ?? isPreselected(id);
  const chosen = quotation.items.map(({id}) => id).filter(isChosen);
  const toggleItemSelection = (id: Id) => setTapped({...tapped, [id]: !isChosen(id)});
  return {chosen, toggleItemSelection, ...quotationTotal(quotation, chosen)};
}
