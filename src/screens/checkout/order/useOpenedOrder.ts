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
    if (data && !refusal && total !== undefined && !appliedCode) {
      dispatch(responseOperation({data}));
    }
  });

  return isOwner ? order : undefined;
}
