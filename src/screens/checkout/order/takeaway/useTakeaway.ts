import {useState} from 'react';

import {returnTo} from '@/hooks/moves';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {formatMinutes} from '@/i18n/measures';
import {useKept} from '@/payment/useKept';
import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';
import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';
import {settakeaway_id} from '@/store/vendor/vendorProductlistSlice';
import {createAnswers} from '@/utils/latest';

export type Takeaway = ReturnType<typeof useTakeaway>;

/** An order that the customer collects. `onDelivery` verifies it for delivery: true when accepted. */
export function useTakeaway(
  {isTakeaway, cartLines}: CheckoutOrder,
  onDelivery: () => Promise<boolean>,
) {
  const text = useText();
  const dispatch = useAppDispatch();
  const isPresent = usePresence();
  const addressId = useAppSelector(state => state.app.deliveryDetails?.address_id);
  const {isScheduleOrder: isScheduled, openedLines: about} = useAppSelector(selectOrderPlacing);
  const [arrivalMinutes, setArrivalMinutes] = useKept<number | undefined>(
    about,
    'arrival',
    undefined,
  );
  const [answers] = useState(createAnswers);
  const asksForArrival = isTakeaway && !isScheduled;

  function setTakeaway(value: boolean) {
    const vendor_id = cartLines[0]?.vendor_id;
    if (vendor_id) {
      dispatch(settakeaway_id({vendor_id, value}));
      dispatch(setCartToTakeAway({vendor_id: value ? vendor_id : null}));
    }
  }

  async function backToDelivery() {
    const isNewest = answers.begin();
    setTakeaway(false);
    if (!addressId) {
      returnTo('Common', 'Cart', {takeAddress: true});
    } else if (!(await onDelivery()) && isNewest() && isPresent()) {
      // The screen still shows the takeaway order, which has to stay payable.
      setTakeaway(true);
    }
  }

  return {
    isTakeaway,
    /** A scheduled order is collected at its slot. */
    asksForArrival,
    arrivalMinutes,
    /** For the order's comment: the request has no field for the arrival. */
    arrivalNote:
      asksForArrival && arrivalMinutes
        ? text('checkout_arrival_note', 'Arriving in ###').replace(
            '###',
            formatMinutes(arrivalMinutes),
          )
        : '',
    toggleArrival: (minutes: number) =>
      setArrivalMinutes(minutes === arrivalMinutes ? undefined : minutes),
    backToDelivery: () => void backToDelivery(),
  };
}
