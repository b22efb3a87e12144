import {useRef, useState} from 'react';

import {verifyReply} from '@/records/verify';
import {usePartitionOwner} from '@/screens/checkout/shared/usePartitionOwner';
import {subjectOf} from '@/store/cart/paidLines';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {keptChoice} from '@/store/keptChoices/keptChoicesSlice';
import {keptTime} from '@/store/keptChoices/keptTime';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';
import {
  openCheckout,
  responseOperation,
  selectOrderPlacing,
  updateAddressValidation,
} from '@/store/orderPlacing/orderPlacingSlice';
import {readVerify} from '@/store/orderPlacing/verify';
import type {RootState} from '@/store/store';

/**
 * Whether the baskets still hold what was verified. A payment that was found to be made meanwhile takes its
 * goods out, and a line that had sold out may then stand in their place. A single cart's gate has looked for itself.
 */
function isHeld({baskets, cartLines}: CheckoutOrder) {
  const verified = baskets.flatMap(({items}) => items);
  const isSame = verified.every(({productId, quantity}, index) => {
    const line = cartLines[index];
    return line?.product_id === productId && line.quantity === quantity;
  });
  return verified.length > 0 && isSame;
}

/**
 * Takes the partition over, with the reply that the carts have handed on. Gives the order only while
 * the partition is this screen's, so that no section is drawn with another checkout's total. Without
 * an accepted reply, or with a code from before, the checkout verifies the order itself.
 */
export function useOpenedOrder(passed: unknown, orderIn: (state: RootState) => CheckoutOrder) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const openedBy = useAppSelector(state => selectOrderPlacing(state).openedBy);
  const [order] = useState(() => orderIn(readState()));
  const unused = useRef(passed);

  const isOwner = usePartitionOwner(openedBy, id => {
    const data = verifyReply.read(unused.current);
    unused.current = undefined;
    const {refusal, total} = data ? readVerify(data) : {};
    const openedLines = order.cartLines.map(subjectOf);
    const appliedCode = keptChoice<string>(readState(), openedLines, 'code') ?? '';
    dispatch(openCheckout({id, openedLines, appliedCode, ...keptTime(readState(), openedLines)}));
    dispatch(updateAddressValidation(order.cartLines[0]?.address_validation !== 0));
    if (data && isHeld(order) && !refusal && total !== undefined && !appliedCode) {
      dispatch(responseOperation({data}));
    }
  });

  return isOwner ? order : undefined;
}
