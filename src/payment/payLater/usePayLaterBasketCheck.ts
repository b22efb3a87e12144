import {useEffect, useEffectEvent, useState} from 'react';

import {useExperiment} from '@/hooks/useExperiment';
import type {PayLaterCheckReply} from '@/records/routes/cart';
import {useAppDispatch} from '@/store/hooks';
import {payLaterCheckAction} from '@/store/orderPlacing/payLaterRequests';

import {
  normalizePayLaterVendorIds,
  PAY_LATER_FLAG,
  payLaterBasketDisplayWidget,
  payLaterBasketIneligibleMessage,
  shouldShowPayLaterBasketCheck,
} from './payLaterRules';

const QUIET_TIME = 400;

type Ids = readonly (number | string)[] | undefined;

/** Asks whether these baskets can be paid later, once they have stopped changing. */
export function usePayLaterBasketCheck(
  total: number,
  vendorIds: Ids,
  productIds: Ids,
  {screenFocused, enabled = true}: {screenFocused: boolean; enabled?: boolean},
) {
  const dispatch = useAppDispatch();
  const {isOn} = useExperiment(PAY_LATER_FLAG);
  const [checkData, setCheckData] = useState<PayLaterCheckReply>();
  const body = {
    total_price: total,
    vendor_ids: normalizePayLaterVendorIds(vendorIds),
    product_ids: normalizePayLaterVendorIds(productIds),
  };
  const hasOrder = total > 0 && body.vendor_ids.length > 0 && body.product_ids.length > 0;
  const question = screenFocused && enabled && isOn && hasOrder ? JSON.stringify(body) : undefined;
  if (!question && checkData) {
    setCheckData(undefined);
  }

  const check = useEffectEvent(async (signal: AbortSignal) => {
    const outcome = await dispatch(payLaterCheckAction(body, {signal}));
    if (!signal.aborted) {
      setCheckData(payLaterCheckAction.fulfilled.match(outcome) ? outcome.payload : undefined);
    }
  });
  useEffect(() => {
    const wanted = new AbortController();
    const timer = question ? setTimeout(() => void check(wanted.signal), QUIET_TIME) : undefined;
    return () => {
      clearTimeout(timer);
      wanted.abort();
    };
  }, [question]);

  return {
    checkData,
    widget: payLaterBasketDisplayWidget(checkData),
    ineligibleMessage: payLaterBasketIneligibleMessage(checkData),
    showPromo: shouldShowPayLaterBasketCheck(checkData),
  };
}
