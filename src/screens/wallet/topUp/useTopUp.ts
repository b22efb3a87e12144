import {useState} from 'react';

import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {TOP_UP_RULES} from '@/payment/hostRules';
import {Means} from '@/payment/types';
import {usePayment} from '@/payment/usePayment';
import {replyOfBooking} from '@/payment/wire';
import {amountOf} from '@/screens/wallet/typedAmount';
import {currencyOf} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  recordAddCardClicked,
  recordWalletTopupFailed,
  recordWalletTopupSubmitted,
} from '@/store/wallet/walletAnalytics';
import {FIRST_PAGE, getWalletHistory, refillWallet} from '@/store/wallet/walletRequests';
import {toppedUp, type WalletData} from '@/store/wallet/walletSlice';

import {offerOfTopUp, refillBody, resolveWalletTopupPaymentMethod} from './topUpPayment';
import {useTopUpLookup} from './useTopUpLookup';
import {useVoucherMethod} from './useVoucherMethod';

/** The top-up as a host of the payment engine. A voucher is its one method that the engine does not know. */
export function useTopUp(walletData: WalletData) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const goBack = useGoBack();
  const currency = useAppSelector(state => currencyOf(state));
  const voucher = useVoucherMethod();
  const [amountText, setAmountText] = useState('');
  const amount = amountOf(amountText);
  const lookup = useTopUpLookup(walletData);

  const payment = usePayment({
    offer: offerOfTopUp(walletData),
    bill: () => ({total: amount}),
    currency,
    rules: TOP_UP_RULES,
    async send(paying) {
      const reply = await dispatch(refillWallet(refillBody(paying, walletData))).unwrap();
      return reply.payment_successful
        ? {status: 'paid', message: reply.payment_status || 'succeeded'}
        : replyOfBooking(reply);
    },
    lookup,
    // Each visit begins with no method, and no amount.
    about: [],
    onChoose: voucher.drop,
    onFailed: ({reason}) => recordWalletTopupFailed(amount, reason),
    onPaid(_, {road, message, isWatched, earlier, noteTold}) {
      dispatch(toppedUp());
      void dispatch(getWalletHistory(FIRST_PAGE));
      // The notice may be dismissed, and one more tap must not pay the same again.
      setAmountText('');
      if (isWatched) {
        const isAtOnce = road === 'reply';
        const words =
          ((isAtOnce || earlier) && message) || text('successfully_recharged_your_wallet');
        // Whoever has come for a further top-up stays for it.
        notice(words, {isDismissible: isAtOnce, onOk: earlier ? undefined : goBack});
      } else {
        // The engine has said so. Whoever comes back wants a further top-up.
        noteTold();
      }
    },
  });

  function pay() {
    const {means} = payment.choice;
    const {minimumDeposit = 0} = walletData;
    if (voucher.isChosen) {
      haptic('impactLight');
      voucher.showSheet(true);
    } else if (amount < minimumDeposit) {
      haptic('impactLight');
      const words = `${text('wallet_deposit_minimum_amount_message')} ${minimumDeposit}`;
      notice(words, {isDismissible: true});
    } else if (means) {
      recordWalletTopupSubmitted(amount, resolveWalletTopupPaymentMethod(means));
      if (means === Means.NEW_CARD) {
        recordAddCardClicked(voucher.isFromCheckout);
      }
      void payment.pay();
    }
  }

  const isReady = voucher.isChosen || (amount > 0 && payment.choice.means !== null);
  return {amountText, setAmountText, amount, payment, voucher, isReady, pay};
}

export type TopUp = ReturnType<typeof useTopUp>;
