import type {PastOrder} from '@/records/home';
import {useReorder} from '@/shop/cart/useReorder';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {hasBasket} from '@/store/multiCart/baskets';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

/** Gives the function that orders a card's order again: for delivery, or as the basket that it joins. */
export function useOrderAgain(how: Parameters<typeof useReorder>[0]) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {reorder} = useReorder(how);
  return (order: PastOrder) => {
    const {vendor_id} = order;
    reorder(order);
    const {vendorProductlist, multiCart} = readState();
    if (
      vendor_id &&
      vendorProductlist.vendorTakeaway[vendor_id] &&
      !hasBasket(multiCart.baskets, vendor_id)
    ) {
      dispatch(setIsTakeAway({vendor_id, value: false}));
    }
  };
}
