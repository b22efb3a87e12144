import type {AppDispatch, RootState} from '@/store/store';

import {FIRST_PAGE, getWalletHistory} from './walletRequests';
import {closeTransfer, selectWallet} from './walletSlice';

/**
 * After a transfer without a clear answer, the next one waits for a fresh balance. It is held back
 * while there is none, and once if the balance has moved: the first has then probably been made.
 */
export const mayTransfer = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const {openTransfer} = selectWallet(getState());
  if (!openTransfer) {
    return true;
  }
  const reload = await dispatch(getWalletHistory(FIRST_PAGE));
  if (!getWalletHistory.fulfilled.match(reload) || reload.payload.current_balance === undefined) {
    return false;
  }
  dispatch(closeTransfer());
  return reload.payload.current_balance === openTransfer.balance;
};
