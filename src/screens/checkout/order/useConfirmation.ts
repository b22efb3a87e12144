import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {showSystemAlert} from '@/device/systemAlert';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {usePayLabel} from '@/payment/methods/usePayLabel';
import {Means, type Shares} from '@/payment/types';
import type {PaymentEngine} from '@/payment/usePayment';
import {useAppDispatch} from '@/store/hooks';
import {confirmPayment, setConfirmed} from '@/store/orderPlacing/orderPlacingSlice';

import type {VerifiedCheckout} from './useCheckoutOrder';

/** These charge only after a press on a sheet of their own, which names the amount. */
const WITH_OWN_SHEET = [Means.NEW_CARD, Means.APPLE_PAY, Means.GOOGLE_PAY];

/**
 * The customer's yes to the payment check's question. The order is priced without its discount, and
 * paid once they have agreed to the new total.
 */
export function useConfirmation({dropDiscount, reprice}: VerifiedCheckout, payment: PaymentEngine) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const {currency} = useCurrencyFormatter(payment.currency);
  const {shares, choice} = payment;
  const payLabel = usePayLabel(payment, shares.rest || shares.due);
  // A new object for every yes: each starts one payment.
  const [agreed, setAgreed] = useState<Shares>();
  const agree = () => setAgreed({...shares});

  const payIfAgreed = useEffectEvent(({due, wallet}: Shares) => {
    const isAsAgreed = due === shares.due && wallet === shares.wallet;
    // Without a means Pay only asks for one.
    if (isAsAgreed || choice.means === null || WITH_OWN_SHEET.includes(choice.means)) {
      void payment.pay();
      return;
    }
    const message = text('checkout_new_total_about', 'Your order now comes to ###.');
    showSystemAlert({
      title: text('checkout_new_total', 'New total'),
      message: message.replace('###', currency(shares.due / 100, {cents: true})),
      buttons: [
        {text: text('CANCEL', 'Cancel'), style: 'cancel'},
        {text: payLabel, onPress: agree},
      ],
    });
  });
  useEffect(() => {
    if (agreed) {
      payIfAgreed(agreed);
    }
  }, [agreed]);

  /** The yes whose price is awaited. */
  const awaited = useRef<object>(undefined);

  async function handleConfirmPressed() {
    const yes = {};
    awaited.current = yes;
    const outcome = await dropDiscount();
    if (awaited.current !== yes) {
      return;
    }
    awaited.current = undefined;
    if (outcome && !outcome.refusal) {
      dispatch(confirmPayment());
      // These are still the shares that were on the screen at the press.
      agree();
      return;
    }
    dispatch(setConfirmed(false));
    if (outcome?.refusal) {
      notice(outcome.refusal.message);
    }
  }

  return {
    handleConfirmPressed,
    /** A yes can be taken back while its price is awaited. The order then keeps its discount. */
    handleConfirmCancelled: () => {
      if (awaited.current) {
        awaited.current = undefined;
        void reprice();
      }
    },
  };
}
