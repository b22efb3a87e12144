import type {PastOrder} from '@/records/home';
import {useReorder} from '@/shop/cart/useReorder';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {markOpened} from '@/store/multiCart/markOpened';

/** Gives the function that orders a card's order again: for delivery, or as the basket that it joins. */
export function useOrderAgain(how: Parameters<typeof useReorder>[0]) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {reorder} = useReorder(how);
  return (order: PastOrder) => {
    const {vendor_id} = order;
    reorder(order);
    if (vendor_id && readState().vendorProductlist.vendorTakeaway[vendor_id]) {
      dispatch(markOpened(vendor_id, 'any'));
    }
  };
}
