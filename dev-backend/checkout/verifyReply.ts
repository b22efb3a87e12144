import type {SignedIn} from '@dev-backend/guards';
import {isActiveVoucher} from '@dev-backend/perks/vouchers';
import {SELF_DELIVERING_VENDOR} from '@dev-backend/shops/page/details';
import {offersPayLater, payLaterOf} from '@dev-backend/shops/page/payLater';
import {flag} from '@dev-backend/shops/records';
import {TIERS} from '@dev-backend/town/accounts';
import {markets} from '@dev-backend/town/countries';
import {vendorLogo} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import type {Sent} from '@/records/shape';
import type {verifyReply} from '@/records/verify';
import {roundToCents} from '@/utils/price/cents';

import {billOf, cashbackFor, pearlsFor} from './bill';
import {type CheckedOrder, deliveryChargeOf, discountOf, sum, totalOf} from './checkOrder';
import type {Check} from './checkOrders';
import {balanceOf, cardNoticeOf, savedCardsOf} from './means';
import {charityOfferOf, shipmentRatesFor, tippingOf} from './offers';
import {lostRecord, resultOf, summaryOf} from './orderResults';
import {expressChargeOf} from './priceCheckout';
import {aboutCode, PROMO_CODES} from './promoCodes';

type Reply = Sent<typeof verifyReply>;

const ONLY_SCHEDULED_VENDOR = 1015;
const CALENDAR_VENDOR = 1016;
/** A florist whose orders start as a gift, announced to the recipient by e-mail. */
const GIFT_VENDOR = 3010;
const PAY_LATER = {from: 100, to: 2000};

const added = (orders: CheckedOrder[], amountOf: (order: CheckedOrder) => number) =>
  roundToCents(sum(orders.map(amountOf)));

function amounts(asked: SignedIn, orders: CheckedOrder[]): Reply {
  const total = added(orders, totalOf);
  return {
    total_amount: total,
    total_to_be_paid: total,
    // The operator writes this one as text.
    sub_total: added(orders, order => order.goods).toFixed(2),
    delivery_charge: added(orders, deliveryChargeOf),
    express_delivery_charge: expressChargeOf(orders),
    total_discount: added(orders, discountOf),
    total_cashback: added(orders, order => cashbackFor(asked, order)),
    is_free_order: orders.length > 0 && total === 0 && asked.market === 1,
    isTreasureApplied: orders.some(order => order.treasure > 0),
    currencyCodeEn: markets(asked.origin).find(({code}) => code === asked.market)?.currency_en,
  };
}

function means(asked: SignedIn, orders: CheckedOrder[]): Reply {
  const [first] = orders;
  const total = added(orders, totalOf);
  const isLocal = asked.market === 1;
  const takesCash = !orders.some(order => order.isCharity || order.isTakeaway);
  const mayPayLater =
    orders.every(order => offersPayLater(order.vendor)) &&
    total >= PAY_LATER.from &&
    total <= PAY_LATER.to;
  return {
    isOnCashOnDelivery: flag(takesCash),
    isOnOnlinePayment: 1,
    isOnWalletPayment: flag(isLocal),
    isOnWalletPlusCashPayment: flag(isLocal && takesCash),
    isOnWalletPlusOnlinePayment: flag(isLocal),
    isOnWalletPlusPayLaterPayment: flag(mayPayLater),
    OP_QP: flag(isLocal),
    OP_CS: 1,
    applePayEnabled: true,
    googlePayEnabled: true,
    isEnableSaveTheCard: true,
    MasterCard_from_server: true,
    available_wallet_balance: balanceOf(asked),
    cards: savedCardsOf(asked),
    pay_later: first && mayPayLater ? payLaterOf(first.vendor, asked) : null,
    user_id: asked.account.id,
    user_api_key: `k-${asked.account.id}`,
    ...cardNoticeOf(asked),
  };
}

function codes(asked: SignedIn, orders: CheckedOrder[], {code}: Check): Reply {
  const about = code && aboutCode(asked, code);
  return {
    isOnPromoCode: flag(orders.some(order => !order.isCharity)),
    coupon: Boolean(code),
    coupon_applied: Boolean(code),
    popup_message: about ? say([`Code applied: ${about}`, `تم تطبيق الرمز: ${about}`], asked) : '',
    voucher_info: about,
    shouldVerifyPayment: Boolean(code?.cardPrefix) || orders.some(order => order.treasure > 0),
    coupon_suggestions: Object.entries(PROMO_CODES)
      .filter(([name, one]) => one.isSuggested || isActiveVoucher(asked, name))
      .map(([name, one]) => ({code: name, message: aboutCode(asked, one)})),
  };
}

function delivery(asked: SignedIn, orders: CheckedOrder[]): Reply {
  const vendors = orders.map(order => order.vendor);
  const has = (id: number) => vendors.some(vendor => vendor.id === id);
  const isOpen = vendors.every(vendor => vendor.is_open);
  const isLocal = asked.market === 1;
  const isDelivered = orders.some(order => order.isDelivered);
  const isCharity = orders.every(order => order.isCharity);
  const [first] = vendors;
  return {
    vendor_status: isOpen,
    vendor_location: first && {latitude: first.latitude, longitude: first.longitude},
    map_pin_icon: first && vendorLogo(asked, first),
    vendor_timing: {openAllDay: false, closing_time: '23:00', timings: ['09:00 – 23:00']},
    isOnScheduledOrder: flag(isLocal && !isCharity),
    isScheduleOrderFourced: flag(
      isLocal && (!isOpen || has(ONLY_SCHEDULED_VENDOR) || has(CALENDAR_VENDOR)),
    ),
    scheduleType: flag(has(CALENDAR_VENDOR)),
    skipToday: !isOpen || has(CALENDAR_VENDOR),
    isOnContactless: flag(isDelivered),
    isAddressChangeEnabled: isDelivered || !isLocal,
    is_map_enabled: isLocal && !isCharity,
    shipment_rates: isLocal ? [] : shipmentRatesFor(added(orders, totalOf)),
  };
}

function extras(asked: SignedIn, orders: CheckedOrder[]): Reply {
  const {pearls} = asked.account;
  const isCharity = orders.length > 0 && orders.every(order => order.isCharity);
  const delivered = orders.filter(order => order.isDelivered).map(order => order.vendor);
  const hasRider = delivered.some(({id}) => id !== SELF_DELIVERING_VENDOR);
  const wrapsGifts = delivered.some(
    ({id, platform}) => id === SELF_DELIVERING_VENDOR || platform === PlatformType.FLOWERS,
  );
  const isBusy = orders.some(order => order.vendor.busy_by > 0);
  return {
    isCharity,
    isYGGOrder: delivered.some(({id}) => id === GIFT_VENDOR),
    is_comment_enabled: !isCharity,
    have_gift_feature: wrapsGifts,
    have_orderforothers_feature: delivered.length > 0,
    send_gift_without_address_enabled: wrapsGifts,
    note_description:
      delivered.length > 0 && !hasRider
        ? say(
            ['This shop delivers with its own riders.', 'يوصّل هذا المتجر الطلبات بمندوبيه.'],
            asked,
          )
        : '',
    offer_message_en: null,
    app_annoucement: isBusy
      ? {
          title: say(['A busy moment', 'وقت مزدحم'], asked),
          body: say(
            ['Your order may take a little longer.', 'قد يستغرق طلبك وقتاً أطول قليلاً.'],
            asked,
          ),
        }
      : null,
    tipping: hasRider ? tippingOf(asked) : null,
    charity: delivered.length > 0 ? charityOfferOf(asked) : null,
    loyalty_info: pearls && {
      loyalty_earnings: {
        pearls_earned: added(orders, order => pearlsFor(asked, order)),
        cashback_earned: added(orders, order => cashbackFor(asked, order)),
        tier_name: say(TIERS[pearls.tier], asked),
      },
      has_tier_upgraded: false,
    },
  };
}

/** Orders with a fault have a result, but no bill and no part in the amounts. */
export function verifyReplyOf(asked: SignedIn, check: Check): Reply {
  const {orders, refusal, isSingle} = check;
  const unavailable_products = orders
    .filter(({lost}) => lost.length > 0)
    .map(({lost}) => ({product_details: lost.map(lostRecord)}));
  if (refusal) {
    const {words, ...hints} = refusal;
    const message_en = say(words, asked);
    return {status: 302, message_en, message_ar: words[1], unavailable_products, ...hints};
  }
  const sound = orders.filter(order => !order.fault);
  return {
    status: 200,
    order_summary: isSingle
      ? sound.flatMap(order => billOf(asked, order))
      : sound.map(order => summaryOf(asked, order)),
    orders: orders.map(order => resultOf(asked, order)),
    unavailable_products,
    ...amounts(asked, sound),
    ...means(asked, sound),
    ...codes(asked, sound, check),
    ...delivery(asked, sound),
    ...extras(asked, sound),
  };
}
