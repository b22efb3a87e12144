// A transfer without a clear answer may have been made. It is kept among the payments in doubt, so
// that not even a restart lets it be repeated unawares.
import {unwrapResult} from '@reduxjs/toolkit';

import {
  ageOf,
  type Doubt,
  doubtsAbout,
  dropDoubt,
  isOpen,
  keepDoubt,
  newDoubt,
  noteSilence,
  payerOf,
  underWay,
} from '@/payment/doubts';
import type {Transfer} from '@/records/routes/wallet';
import {watchSession} from '@/services/api/session';
import type {AppDispatch, RootState} from '@/store/store';
import {reloadWallet, type TransferFailure, walletTransfer} from '@/store/wallet/walletRequests';
import {selectWalletData} from '@/store/wallet/walletSlice';
import {roundToCents} from '@/utils/price/cents';

const subjects = ['transfer'];

/** After this the balance has moved by other means too. */
const RECENT_MS = 2 * 60 * 60_000;
const isRecent = (one: Doubt) => ageOf(one) < RECENT_MS;

/** While `earlier` may still be at work, and once more unless the balance shows that nothing was sent. */
async function holdsBack(earlier: Doubt, dispatch: AppDispatch) {
  if (underWay.has(earlier.sentAt)) {
    return true;
  }
  const balance = (await dispatch(reloadWallet()))?.current_balance;
  const {balance: before, amount} = earlier.clue;
  // Any other movement, such as a cashback, says nothing of it.
  const isMade = balance === roundToCents(Number(before) - Number(amount));
  if (!isMade && isOpen(earlier)) {
    return true;
  }
  await dropDoubt(earlier);
  return balance === undefined || balance !== before;
}

/** Ends as `walletTransfer` does, or with null when nothing has been sent. */
export const transferOnce =
  (transfer: Transfer) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const isSameCustomer = watchSession();
    const payer = payerOf(getState());
    const [earlier] = (await doubtsAbout({payer, subjects})).filter(isRecent);
    if (earlier && (await holdsBack(earlier, dispatch))) {
      return null;
    }
    const {current_balance: balance} = selectWalletData(getState());
    const clue = {balance, amount: transfer.amount};
    const doubt = newDoubt({payer, subjects, clue});
    underWay.add(doubt.sentAt);
    await keepDoubt(doubt);
    const end = isSameCustomer() ? await dispatch(walletTransfer(transfer)) : null;
    underWay.delete(doubt.sentAt);
    const isInDoubt =
      walletTransfer.rejected.match(end) &&
      (end.payload as TransferFailure | undefined)?.isInDoubt !== false;
    await (isInDoubt ? noteSilence(doubt) : dropDoubt(doubt));
    return end && unwrapResult(end);
  };
