import {useLoad} from '@/hooks/useLoad';
import type {Wallet} from '@/records/wallet';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getWalletHistory, PAGE_SIZE} from '@/store/wallet/walletRequests';
import {selectWalletData} from '@/store/wallet/walletSlice';

const rowsOf = (wallet?: Wallet | false) => (wallet && wallet.history?.length) || 0;

/**
 * The wallet with its latest `end` transactions. Orders and other customers move its money too, so it
 * is asked for each time the page comes into view; the last known one shows meanwhile. A page that
 * shows the money gives `useIsSeen()`. A form gives `useIsFocused()`: who returns to it from the bank's
 * app is in the middle of a payment, which a reload may break off.
 */
export function useWallet(isInView: boolean, end = PAGE_SIZE) {
  const dispatch = useAppDispatch();
  const walletData = useAppSelector(selectWalletData);
  const {status, failure, retry, reply} = useLoad(
    async signal => isInView && dispatch(getWalletHistory({start: 0, end}, {signal})).unwrap(),
    {isInView, end},
  );
  const isKnown = walletData.current_balance !== undefined || (isInView && status === 'ready');
  // A payment that is looked for asks for the latest rows alone, and they take the place of this page's.
  const isCut = rowsOf(walletData) < rowsOf(reply);
  return {walletData, isKnown, isCut, status, failure, retry};
}

export type WalletLoad = ReturnType<typeof useWallet>;
