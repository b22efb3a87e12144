import {useIsFocused} from '@react-navigation/native';

import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getWalletHistory, PAGE_SIZE} from '@/store/wallet/walletRequests';
import {selectWalletData} from '@/store/wallet/walletSlice';

/**
 * The wallet with its latest `end` transactions. Orders and other customers move its money too, so it
 * is asked for each time the page comes into view; the last known one shows meanwhile.
 */
export function useWallet(end = PAGE_SIZE) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const walletData = useAppSelector(selectWalletData);
  const {status, failure, retry} = useLoad(
    async signal => isFocused && dispatch(getWalletHistory({start: 0, end}, {signal})).unwrap(),
    {isFocused, end},
  );
  const isKnown = walletData.current_balance !== undefined || (isFocused && status === 'ready');
  return {walletData, isKnown, status, failure, retry};
}

export type WalletLoad = ReturnType<typeof useWallet>;
