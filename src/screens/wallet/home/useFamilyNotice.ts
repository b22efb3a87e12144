import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {clearFamilyNotice, selectWallet} from '@/store/wallet/walletSlice';

const NOTICE_MS = 3500;

/** What has just changed in the family, for a few seconds. */
export function useFamilyNotice() {
  const dispatch = useAppDispatch();
  const notice = useAppSelector(state => selectWallet(state).familyNotice);
  useEffect(() => {
    const timer = notice ? setTimeout(() => dispatch(clearFamilyNotice()), NOTICE_MS) : undefined;
    return () => clearTimeout(timer);
  }, [dispatch, notice]);
  useEffect(() => () => void dispatch(clearFamilyNotice()), [dispatch]);
  return notice;
}
