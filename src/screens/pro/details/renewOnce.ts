// Another try of a failed renewal charges the card. While its outcome is unclear it stands among the payments
// in doubt, where the checkout for another card looks as well.
import {isOffline} from '@/device/network';
import {
  doubtsAbout,
  dropDoubt,
  isOpen,
  keepDoubt,
  newDoubt,
  noteSilence,
  payerOf,
  settleDoubt,
  underWay,
} from '@/payment/doubts';
import {Subject} from '@/screens/pro/checkout/standing';
import {checkInternetError, isCertainRefusal} from '@/services/api/errors';
import {retryPaymentAction} from '@/store/proSubscription/proSubscriptionRequests';
import type {AppDispatch, RootState} from '@/store/store';

const renewalOf = (state: RootState) => ({payer: payerOf(state), subjects: [Subject.RENEWAL]});

export const isRenewalInDoubt = () => async (_: unknown, getState: () => RootState) =>
  (await doubtsAbout(renewalOf(getState()))).some(isOpen);

/** Rejects without sending anything while an earlier try may still go through. */
export const renewOnce = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (await dispatch(isRenewalInDoubt())) {
    throw new Error('An earlier try may still go through.');
  }
  if (await isOffline()) {
    throw new Error(checkInternetError());
  }
  const doubt = newDoubt({...renewalOf(getState()), clue: {}});
  underWay.add(doubt.sentAt);
  await keepDoubt(doubt);
  try {
    const reply = await retryPaymentAction();
    await settleDoubt(doubt, true);
    return reply;
  } catch (error) {
    await (isCertainRefusal(error) ? dropDoubt(doubt) : noteSilence(doubt));
    throw error;
  } finally {
    underWay.delete(doubt.sentAt);
  }
};
