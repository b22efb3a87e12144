import {useState} from 'react';

import {useExperiment} from '@/hooks/useExperiment';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {kindOf} from '@/payment/amountDue';
import {ORDER_RULES} from '@/payment/hostRules';
import {offerOfOrder} from '@/payment/offers';
import {PAY_LATER_FLAG} from '@/payment/payLater/payLaterRules';
import {Means} from '@/payment/types';
import {usePayment} from '@/payment/usePayment';
import {isTipEligibleVendor} from '@/screens/checkout/shared/sections/bill/billRows';
import {useTip} from '@/screens/checkout/shared/sections/tips/useTip';
import {keepPlace, placeUnderWay} from '@/store/app/deliveryPoint';
import {currencyOf} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';
import {
  selectOrderPlacing,
  selectVerified,
  setConfirmed,
} from '@/store/orderPlacing/orderPlacingSlice';
import {readVerify} from '@/store/orderPlacing/verify';

import {logChosenMeans} from './events/attemptEvents';
import {useOrderGift} from './sections/useOrderGift';
import {useOrderOptions} from './sections/useOrderOptions';
import {useOrderShipment} from './sections/useOrderShipment';
import {useOrderTime} from './sections/useOrderTime';
import {useTakeaway} from './takeaway/useTakeaway';
import {useCheckoutOrder} from './useCheckoutOrder';
import {useConfirmation} from './useConfirmation';
import {usePaymentCheck} from './usePaymentCheck';
import {usePlacing} from './usePlacing';
import {useTreasureEnd} from './useTreasureEnd';

export type OrderCheckout = ReturnType<typeof useOrderCheckout>;

/** For baskets, a scheduled order needs its slot before one of these is chosen. */
const NEED_SLOT = [Means.APPLE_PAY, Means.GOOGLE_PAY, Means.NEW_CARD, Means.PAY_LATER];

/** An order checkout as a host of the payment engine, with the state of its sections. */
export function useOrderCheckout(opened: CheckoutOrder) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const reply = useAppSelector(selectVerified);
  const isVerifying = useAppSelector(state => selectOrderPlacing(state).isLoading);
  const tipping = useAppSelector(state => selectOrderPlacing(state).tipping);
  const openedLines = useAppSelector(state => selectOrderPlacing(state).openedLines);
  const addressId = useAppSelector(state => state.app.deliveryDetails?.address_id);
  const donation = useAppSelector(state => state.cart.charity.cartTotalValue ?? 0);
  const currency = useAppSelector(state => currencyOf(state, reply?.currencyCodeEn));
  const mayPayLater = useExperiment(PAY_LATER_FLAG).isOn;
  const [tries, setTries] = useState(0);

  const verified = useCheckoutOrder(opened);
  const {order, promo, refresh} = verified;
  const takeaway = useTakeaway(order, refresh);
  const schedule = useOrderTime(order.cartLines);
  const options = useOrderOptions(order.isTakeaway);
  const gift = useOrderGift();
  const shipment = useOrderShipment();
  const {total, summaries = []} = reply ? readVerify(reply) : {};
  const takesTip = order.source === 'cart' ? [true] : summaries.map(isTipEligibleVendor);
  const tip = useTip(tipping, takesTip.filter(Boolean).length, openedLines);

  const host = usePlacing(verified, ({means}) => ({
    promoCode: promo.appliedPromoCode,
    treasure_id: verified.treasure_id,
    takesTip,
    schedule: schedule.fields,
    gift,
    express_delivery: options.express_delivery,
    isContactless: options.isContactless,
    arrivalNote: takeaway.arrivalNote,
    rates: shipment.ShipmentProviderList,
    rate: shipment.rateFor(kindOf(means)),
  }));

  /**
   * For the sheets that cover the address. An order to collect shows none, and a mere point on the map may be
   * waiting for the address that is being saved for it.
   */
  function keepAddress() {
    if (addressId && !order.isTakeaway) {
      keepPlace();
    }
  }

  function checkTheVendorIsClosedOrNo() {
    const takesOrder = Boolean(reply?.vendor_status) || schedule.isScheduleOrder;
    if (!takesOrder) {
      notice(text('this_vendor_is_closed_now_so_you_can_place_only_scheduled_order'), {
        isDismissible: true,
      });
    }
    return takesOrder;
  }

  function CheckBeforePlaceOrder() {
    // Pay can be pressed during a verification when the customer has closed the loader over one that hangs.
    // And with a new address that is not in force yet.
    if (isVerifying || verified.isOutdated() || total === undefined || placeUnderWay()) {
      setTries(tries + 1);
      void refresh();
      return false;
    }
    keepAddress();
    return gift.ensureDetails() && schedule.ensureSlot() && checkTheVendorIsClosedOrNo();
  }

  const verifyPayment = usePaymentCheck(verified);
  const payment = usePayment({
    offer: offerOfOrder(reply, {isGift: gift.itsGift, mayPayLater}),
    bill(kind) {
      const shipping = shipment.rateFor(kind);
      const isFree = reply?.is_free_order && total === 0 && !shipping;
      return {
        total: total ?? 0,
        shipping,
        express: options.express_delivery ? options.surcharge : 0,
        // Tips and donations go with online payments only; a free order counts as paid in cash.
        ...(kind !== 'cash' && !isFree && {tip: tip.tip_amount, donation}),
      };
    },
    currency,
    rules: ORDER_RULES,
    check: CheckBeforePlaceOrder,
    confirm: verifyPayment,
    mayChoose: means =>
      order.source === 'cart' || !NEED_SLOT.includes(means) || schedule.ensureSlot(),
    onChoose(means) {
      if (means === Means.NEW_CARD) {
        keepAddress();
      }
      // A yes to the payment check was about the means of that moment.
      dispatch(setConfirmed(false));
      logChosenMeans(order, means);
    },
    ...host,
  });
  const confirmation = useConfirmation(verified, payment);
  useTreasureEnd(verified, payment.isBusy);

  return {
    reply,
    order,
    refresh,
    promo,
    takeaway,
    schedule,
    options,
    gift,
    shipment,
    payment,
    tries,
    ...confirmation,
    tip,
    bill: {
      due: payment.shares.due / 100,
      shipping: shipment.costFor(payment.kind),
      express: options.express_delivery ? options.expressCharge : undefined,
    },
  };
}
