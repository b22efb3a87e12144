import {useRef} from 'react';

import {useCustomModal, useModalizeAlert} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {isOffline} from '@/device/network';
import {useText} from '@/hooks/useText';
import type {PearlRedeemResult} from '@/records/pearlsClub';
import {leaveAddressScreens as dismissPearlRedeemAddressScreens} from '@/screens/location/shared/leaveAddressScreens';
import {
  cancelPearlRedeemAddressSelection,
  requestPearlRedeemAddressSelection,
  setPearlRedeemAddressCancellationSuppressed,
} from '@/screens/location/shared/redemptionPick';
import AnalyticService from '@/services/analytics/AnalyticService';
import {checkInternetError, isCancelled, isCertainRefusal} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {watchSession} from '@/services/api/session';
import {reportError} from '@/services/reportError';
import {useAppDispatch} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';
import {pearlRedeemAction, pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';
import {setRedeeming, updateStockLabel} from '@/store/pearls/pearlsSlice';
import {within} from '@/utils/within';

import type {OfferedReward} from './rewardState';
import {fakePromise, SHEET_PAUSE_MS} from './sheet/pause';
import {RedeemConfirmation, RedeemWaiting} from './sheet/RedeemConfirmation';
import {RedeemSuccess} from './sheet/RedeemSuccess';

/** Why a redemption has failed is told after this time at the latest. */
const BALANCE_MS = 10_000;

const record = (event: string, properties: Record<string, unknown>) =>
  AnalyticService.recordEvent(event, null, properties);

/**
 * Spends pearls. Once a redemption is confirmed it runs to its end in the app-wide sheets, also when
 * the screen that began it has closed: a spent pearl always shows its reward.
 */
export function useRedeemables() {
  const dispatch = useAppDispatch();
  const text = useText();
  const {openModal, closeModal} = useCustomModal();
  const {openAlert, closeAlert} = useModalizeAlert();
  /** From a confirmation until the sheet or alert that answers it is open. */
  const isBusy = useRef(false);
  /** A failed request may have spent pearls, and the balance could not be read since. */
  const isBalanceDoubtful = useRef(false);
  const openings = useRef(0);

  async function refreshBalance() {
    isBalanceDoubtful.current = true;
    const {meta} = await dispatch(pearlUserTierConfigurationAction());
    isBalanceDoubtful.current = meta.requestStatus === 'rejected';
  }

  /** Nothing when the customer backs out. */
  async function pickAddress() {
    closeModal();
    const pick = requestPearlRedeemAddressSelection();
    dispatch(
      setMyAddressModalAction({isMyAddressModalOpen: true, isMyAddressModalPearlRedeemOpen: true}),
    );
    const address_id = await pick.catch(() => undefined);
    dismissPearlRedeemAddressScreens();
    return address_id;
  }

  async function showSuccess(reward: OfferedReward, result: PearlRedeemResult) {
    const isSameCustomer = watchSession();
    try {
      if (result.stock_text) {
        dispatch(updateStockLabel({redeemable_id: reward.id, stock_text: result.stock_text}));
      }
      void refreshBalance();
      record('loyalty_redeem_success', {redeemable_id: reward.id});
    } catch (error) {
      // The pearls are spent: nothing may look like a failure now.
      reportError('Steps after a redemption', error);
    }
    await fakePromise(SHEET_PAUSE_MS);
    if (isSameCustomer()) {
      const children = <RedeemSuccess reward={reward} result={result} />;
      openModal({fullFlow: true, nonDismissible: true, children});
    }
  }

  async function showFailure(reward: OfferedReward, message: string, isCertain: boolean) {
    const isSameCustomer = watchSession();
    record('loyalty_redeem_error', {redeemable_id: reward.id, error_message: message});
    // A request without an answer may have gone through, or still be at work.
    await within(refreshBalance(), BALANCE_MS);
    closeModal();
    await fakePromise(SHEET_PAUSE_MS);
    if (!isSameCustomer()) {
      return;
    }
    const words = isCertain
      ? {
          subtitle: text('redeem_error', 'Redeem error'),
          message: message || text('redeem_error_message', 'Failed to redeem this reward.'),
        }
      : {
          subtitle: text('redeem_in_doubt', 'No answer yet'),
          message: text(
            'redeem_in_doubt_message',
            'Your pearls may have been spent. Check your redeemed items in a few minutes, before you try again.',
          ),
        };
    openAlert({
      variant: 'warning',
      ...words,
      primaryButton: {label: text('ok', 'OK'), onPress: closeAlert},
    });
  }

  async function redeem(reward: OfferedReward, needsAddress: boolean) {
    const redeemable_id = reward.id;
    record('loyalty_redeem_confirm_click', {redeemable_id});
    if (reward.is_locked || reward.unRedemptible) {
      haptic('notificationError');
      return closeModal();
    }
    const address_id = needsAddress ? await pickAddress() : undefined;
    if (needsAddress && address_id === undefined) {
      return;
    }
    if (needsAddress) {
      openModal({fullFlow: true, children: <RedeemWaiting reward={reward} />});
    }
    if (await isOffline()) {
      return showFailure(reward, checkInternetError(), true);
    }
    dispatch(setRedeeming(true));
    await dispatch(
      pearlRedeemAction({redeemable_id, ...(needsAddress && {address_id: Number(address_id)})}),
    )
      .unwrap()
      .then(
        result => showSuccess(reward, result),
        (error: unknown) =>
          isCancelled(error)
            ? closeModal()
            : showFailure(reward, replyText(error, ''), isCertainRefusal(error)),
      )
      .finally(() => dispatch(setRedeeming(false)));
  }

  /** False when another redemption is under way. */
  function confirm(reward: OfferedReward, needsAddress: boolean) {
    if (isBusy.current) {
      return false;
    }
    isBusy.current = true;
    void redeem(reward, needsAddress)
      .catch((error: unknown) => reportError('Redeeming', error))
      .finally(() => (isBusy.current = false));
    return true;
  }

  function onRedeemPress(reward: OfferedReward) {
    // An address page that was left before it had loaded could not say that its pick is over.
    setPearlRedeemAddressCancellationSuppressed(false);
    cancelPearlRedeemAddressSelection();
    record('loyalty_redeem_click', {redeemable_id: reward.id, redeemable_name: reward.name});
    haptic('impactLight');
    if (isBalanceDoubtful.current) {
      void refreshBalance();
    }
    // A sheet that is still sliding out must not hand its spinner to the new one.
    openings.current += 1;
    openModal({
      fullFlow: true,
      children: <RedeemConfirmation key={openings.current} reward={reward} onConfirm={confirm} />,
    });
  }

  return {onRedeemPress};
}
