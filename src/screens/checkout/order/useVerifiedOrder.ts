import {useEffect, useRef, useState} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {usePresence} from '@/hooks/usePresence';
import {tipOrderCountOf} from '@/screens/checkout/shared/sections/bill/billRows';
import {isCancelled} from '@/services/api/errors';
import {useTellVerifyFailure} from '@/shop/cart/useTellVerifyFailure';
import {placeUnderWay} from '@/store/app/deliveryPoint';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {writeDeliveryTimes} from '@/store/orderPlacing/basketRequests';
import {
  type CheckoutOrder,
  checkoutVerifyBody,
  currentOrder,
  treasureOf,
} from '@/store/orderPlacing/checkoutOrder';
import {failureOf} from '@/store/orderPlacing/findings';
import {
  changeLoadingStatus,
  responseOperation,
  selectOrderPlacing,
} from '@/store/orderPlacing/orderPlacingSlice';
import {OrdersVerifyAction, readVerify, type VerifyRefusal} from '@/store/orderPlacing/verify';
import {createAnswers} from '@/utils/latest';

/** Nothing after a failure that has been told, or when nobody waits for the answer any more. */
export type Verified = {refusal?: VerifyRefusal; code?: string} | undefined;

/** The order that the kept verify reply is about. Both change together, and only by an accepted reply. */
export function useVerifiedOrder(opened: CheckoutOrder) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const tellFailure = useTellVerifyFailure();
  const isPresent = usePresence();
  const [order, setOrder] = useState(opened);
  const [treasure_id, setTreasureId] = useState(treasureOf(opened));
  const [answers] = useState(createAnswers);
  // Or its late answer would end the loader of the next checkout.
  useEffect(() => answers.cancel, [answers]);
  const isOutdated = useRef(false);

  async function ask(wanted: CheckoutOrder, voucher_code: string, treasure: typeof treasure_id) {
    const Device_id = await deviceInfo.getUniqueId();
    await placeUnderWay();
    const {tip_amount, initaldata} = selectOrderPlacing(readState());
    const isOfBaskets = wanted.source === 'baskets' && initaldata !== null;
    const sharers = isOfBaskets ? tipOrderCountOf(readVerify(initaldata).summaries) : 1;
    const body = checkoutVerifyBody(readState(), wanted, {
      voucher_code,
      treasure_id: treasure,
      tip_amount: sharers > 0 ? tip_amount / sharers : 0,
      Device_id,
    });
    return dispatch(OrdersVerifyAction(body)).unwrap();
  }

  /** Verifies what the carts hold now, with this code. */
  async function InitialOrder(code: string, treasure = treasure_id): Promise<Verified> {
    const isNewest = answers.begin();
    const wanted = currentOrder(readState(), order);
    dispatch(changeLoadingStatus(true));
    const outcome = await ask(wanted, code, treasure).then(
      reply => ({reply}),
      (error: unknown) => ({error}),
    );
    if (!isNewest()) {
      return undefined;
    }
    dispatch(changeLoadingStatus(false));
    if (!isPresent()) {
      return undefined;
    }
    if ('error' in outcome) {
      if (!isCancelled(outcome.error)) {
        tellFailure(outcome.error);
      }
      return undefined;
    }
    const {reply} = outcome;
    const {refusal, total} = readVerify(reply);
    // A reply with one refused order has the total of the others only.
    const message = failureOf(reply);
    if (refusal || message) {
      return {
        refusal: refusal ?? {message: message ?? '', isAboutAddress: false, isWalletCode: false},
      };
    }
    if (total === undefined) {
      tellFailure();
      return undefined;
    }
    dispatch(responseOperation({data: reply, code}));
    dispatch(writeDeliveryTimes(reply, wanted.baskets));
    isOutdated.current = false;
    setOrder(wanted);
    setTreasureId(treasure);
    return {code: selectOrderPlacing(readState()).appliedCode};
  }

  return {
    order,
    treasure_id,
    InitialOrder,
    /** Lines or address may have changed: the kept total counts again after an accepted reply. */
    outdate: () => void (isOutdated.current = true),
    isOutdated: () => isOutdated.current,
  };
}
