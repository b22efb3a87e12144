import {useEffect} from 'react';

import {ChipRow} from '@/screens/shoppingList/pieces/ChipRow';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {filterVendorId, selectAllVendorChips} from '@/store/shoppingList/selectors';
import {setFilterVendorId} from '@/store/shoppingList/shoppingListSlice';

/** The chips that narrow the saved lists to one vendor, for as long as they are shown. */
export function VendorSelection() {
  const dispatch = useAppDispatch();
  const vendors = useAppSelector(selectAllVendorChips);
  const chosen = useAppSelector(filterVendorId);
  useEffect(() => () => void dispatch(setFilterVendorId(undefined)), [dispatch]);

  return vendors.length === 0 ? null : (
    <ChipRow
      chips={vendors.map(({id, name, logo}) => ({id, label: name, logo}))}
      chosen={chosen}
      onChoose={id => dispatch(setFilterVendorId(id))}
    />
  );
}
