import {useEffect, useState} from 'react';

import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {fromPlaceOrder, selectWallet} from '@/store/wallet/walletSlice';

const SHEET_DELAY_MS = 500;

/** The voucher among the top-up's methods. Who comes from a checkout has come for it. */
export function useVoucherMethod() {
  const dispatch = useAppDispatch();
  const isFromCheckout = useAppSelector(state => selectWallet(state).from_placeOrder);
  const [isChosen, setChosen] = useState(isFromCheckout);
  const [isSheetOpen, showSheet] = useState(false);

  useEffect(() => {
    if (!isFromCheckout) {
      return undefined;
    }
    const timer = setTimeout(() => showSheet(true), SHEET_DELAY_MS);
    return () => {
      clearTimeout(timer);
      dispatch(fromPlaceOrder(false));
    };
  }, [dispatch, isFromCheckout]);

  return {
    isFromCheckout,
    isChosen,
    isSheetOpen,
    showSheet,
    choose: () => setChosen(true),
    drop: () => setChosen(false),
  };
}
