import {useState} from 'react';

import {returnTo} from '@/hooks/moves';
import {useText} from '@/hooks/useText';
import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';
import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';
import {settakeaway_id} from '@/store/vendor/vendorProductlistSlice';

export type Takeaway = ReturnType<typeof useTakeaway>;

/** An order that the customer collects. `onDelivery` verifies it again once it is to be delivered. */
export function useTakeaway({isTakeaway, cartLines}: CheckoutOrder, onDelivery: () => unknown) {
  const text = useText();
  const dispatch = useAppDispatch();
  const addressId = useAppSelector(state => state.app.deliveryDetails?.address_id);
  const isScheduled = useAppSelector(state => selectOrderPlacing(state).isScheduleOrder);
  const [arrivalMinutes, setArrivalMinutes] = useState<number>();
  const asksForArrival = isTakeaway && !isScheduled;

  return {
    isTakeaway,
    /** A scheduled order is collected at its slot. */
    asksForArrival,
    arrivalMinutes,
    /** For the order's comment: the request has no field for the arrival. */
    arrivalNote:
      asksForArrival && arrivalMinutes
        ? text('checkout_arrival_note', 'Arriving in ### min').replace('###', `${arrivalMinutes}`)
        : '',
    toggleArrival: (minutes: number) =>
      setArrivalMinutes(minutes === arrivalMinutes ? undefined : minutes),
    backToDelivery: () => {
      const [first] = cartLines;
      if (first) {
        dispatch(settakeaway_id({vendor_id: first.vendor_id, value: false}));
      }
      dispatch(setCartToTakeAway({vendor_id: null}));
      if (addressId) {
        onDelivery();
      } else {
        returnTo('Common', 'Cart', {takeAddress: true});
      }
    },
  };
}
