import type {ErrandVerifyData} from '@/records/errand';
import type {PaymentOptions, SavedCard} from '@/records/payment';
import type {OrderVerifyResponse} from '@/records/verify';
import {cents} from '@/utils/price/cents';

import {availableCards} from './savedCards';
import {Means, type PaymentOffer} from './types';

type Switches = Partial<Record<Means, boolean | number | undefined>>;

const thoseOn = (switches: Switches) => Object.values(Means).filter(means => switches[means]);

const forCards = (isOn: boolean | number | undefined): Switches => ({
  [Means.SAVED_CARD]: isOn,
  [Means.NEW_CARD]: isOn,
  [Means.DEBIT_CARD]: isOn,
});

/** While there is no reply yet. */
export const NO_OFFER: PaymentOffer = {
  means: [],
  withWallet: [],
  balance: 0,
  cards: [],
  notice: {},
  maySaveCard: false,
  chargesCards: true,
};

/** What of a verify reply tells the means. */
type OrderMeans = Partial<OrderVerifyResponse> &
  Pick<
    OrderVerifyResponse,
    'available_wallet_balance' | 'cards' | 'isEnableSaveTheCard' | 'MasterCard_from_server'
  >;
type OrderTerms = {isGift?: boolean; /** The flag of pay later is on. */ mayPayLater?: boolean};

export function offerOfOrder(
  reply: OrderMeans | null,
  {isGift = false, mayPayLater = true}: OrderTerms = {},
): PaymentOffer {
  if (!reply) {
    return NO_OFFER;
  }
  const {isOnOnlinePayment, user_id, user_api_key} = reply;
  return {
    means: thoseOn({
      [Means.WALLET]: reply.isOnWalletPayment,
      [Means.CASH]: reply.isOnCashOnDelivery && !isGift,
      [Means.SAVED_CARD]: isOnOnlinePayment,
      [Means.NEW_CARD]: isOnOnlinePayment && reply.OP_CS,
      [Means.DEBIT_CARD]: isOnOnlinePayment && reply.OP_QP,
      [Means.APPLE_PAY]: reply.applePayEnabled,
      [Means.GOOGLE_PAY]: reply.googlePayEnabled,
      [Means.PAY_LATER]: mayPayLater && reply.pay_later !== undefined,
    }),
    withWallet: thoseOn({
      ...forCards(reply.isOnWalletPlusOnlinePayment),
      [Means.CASH]: reply.isOnWalletPlusCashPayment,
      [Means.APPLE_PAY]: true,
      [Means.GOOGLE_PAY]: true,
      [Means.PAY_LATER]: reply.isOnWalletPlusPayLaterPayment,
    }),
    balance: reply.available_wallet_balance,
    cards: availableCards(reply.cards),
    notice: reply,
    maySaveCard: reply.isEnableSaveTheCard,
    chargesCards: reply.MasterCard_from_server,
    isFree: reply.is_free_order,
    payLater: reply.pay_later,
    payer: user_id && user_api_key ? {user_id, user_api_key} : undefined,
  };
}

/** An errand's reply has the same switches, under other names. */
export function offerOfErrand(reply: ErrandVerifyData | null, terms?: OrderTerms) {
  const order = reply && {
    ...reply,
    ...reply.payment_status,
    cards: reply.savedCards,
    is_free_order: reply.charges.total_price === 0,
  };
  return offerOfOrder(order, terms);
}

/**
 * Where the wallet could pay only a part, a means is offered only if it may pay the rest. For a flight it is
 * offered all the same, and then pays everything.
 */
export function offerOfBooking(
  options: PaymentOptions | undefined,
  {isFlight = false} = {},
): PaymentOffer {
  if (!options) {
    return NO_OFFER;
  }
  const {walletAmount, total_amount = 0, isOnOnlinePayment} = options;
  const withWallet = thoseOn({
    ...forCards(options.isOnWalletPlusOnlinePayment),
    [Means.WALLET]: true,
    [Means.APPLE_PAY]: options.isOnWalletPlusAppPayPayment,
    [Means.GOOGLE_PAY]: options.isOnWalletPlusGooglePayPayment,
    [Means.PAY_LATER]: true,
  });
  const means = thoseOn({
    [Means.WALLET]: walletAmount > 0,
    [Means.SAVED_CARD]: isOnOnlinePayment,
    [Means.NEW_CARD]: isOnOnlinePayment && options.OP_CS,
    [Means.DEBIT_CARD]: isOnOnlinePayment && options.OP_QP,
    [Means.APPLE_PAY]: options.applePayEnabled,
    [Means.GOOGLE_PAY]: options.googlePayEnabled,
    [Means.PAY_LATER]: options.payLaterEnabled,
  });
  const isPartial = walletAmount > 0 && cents(walletAmount) < cents(total_amount);
  return {
    means: isPartial && !isFlight ? means.filter(one => withWallet.includes(one)) : means,
    withWallet,
    balance: walletAmount,
    cards: availableCards(options.cards),
    notice: options,
    maySaveCard: options.isEnableSaveTheCard,
    savesCard: options.save_card,
    chargesCards: true,
  };
}

type RideOptions = Omit<PaymentOptions, 'cards'> & {cards: SavedCard[]};

/** A ride's or a tip's. Their back end has no switches for what may be combined with the wallet: all may. */
export function offerOfRide(options: RideOptions | undefined, total: number): PaymentOffer {
  if (!options) {
    return NO_OFFER;
  }
  const {walletAmount, isOnOnlinePayment, OP_CS, OP_QP} = options;
  const means = thoseOn({
    [Means.WALLET]: walletAmount > 0,
    [Means.CASH]: true,
    [Means.SAVED_CARD]: isOnOnlinePayment && OP_CS,
    [Means.NEW_CARD]: isOnOnlinePayment && OP_CS,
    [Means.DEBIT_CARD]: isOnOnlinePayment && OP_QP,
    [Means.APPLE_PAY]: options.applePayEnabled,
    [Means.GOOGLE_PAY]: options.googlePayEnabled,
  });
  return {
    means,
    withWallet: means,
    balance: walletAmount,
    cards: availableCards(options.cards),
    notice: options,
    maySaveCard: options.isEnableSaveTheCard,
    savesCard: options.save_card,
    chargesCards: true,
    isFree: total === 0,
  };
}

/** A tip is paid in one way: by the wallet only when it holds enough. */
export function offerOfTip(options: RideOptions | undefined, tip: number): PaymentOffer {
  if (!options) {
    // The trip does not say what the back end knows of the customer: what they bring themselves remains.
    const {NEW_CARD, DEBIT_CARD, APPLE_PAY, GOOGLE_PAY} = Means;
    return {...NO_OFFER, means: [NEW_CARD, DEBIT_CARD, APPLE_PAY, GOOGLE_PAY], isFree: false};
  }
  const offer = offerOfRide(options, tip);
  const isCovered = tip > 0 && cents(tip) <= cents(offer.balance);
  return {
    ...offer,
    means: offer.means.filter(means => means !== Means.WALLET || isCovered),
    withWallet: [],
    isFree: false,
  };
}
