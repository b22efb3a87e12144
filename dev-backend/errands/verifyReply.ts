import {readNumber} from '@dev-backend/asked';
import {balanceOf, cardNoticeOf, savedCardsOf} from '@dev-backend/checkout/means';
import {tippingOf} from '@dev-backend/checkout/offers';
import {aboutCode, PROMO_CODES} from '@dev-backend/checkout/promoCodes';
import type {SignedIn} from '@dev-backend/guards';
import {isActiveVoucher} from '@dev-backend/perks/vouchers';
import {flag} from '@dev-backend/shops/records';
import {addressRecord, bookOf} from '@dev-backend/town/addresses';
import {marketCurrency} from '@dev-backend/town/countries';
import {postalAddress} from '@dev-backend/town/streets';
import {say} from '@dev-backend/words';

import {ServiceType} from '@/constants/enumerations';
import type {ErrandQuote, errandVerifyData} from '@/records/errand';
import {isRecord} from '@/records/shape';
import type {Sent} from '@/records/shape';
import type {BillRow} from '@/records/verify';

import {aboutCodeOf, type PricedErrand} from './prices';

/** The rows of tip and donation are empty: the checkout fills in what the customer chooses. */
function billOf(asked: SignedIn, errand: PricedErrand): BillRow[] {
  const row = (id: string, english: string, arabic: string, value: number, is_visible = true) => ({
    id,
    label: say([english, arabic], asked),
    value,
    is_visible,
  });
  const {goods, delivery, service, discount, total} = errand;
  return [
    row('sub_total', 'Subtotal', 'المجموع الفرعي', goods, goods > 0),
    row('delivery_charge', 'Delivery fee', 'رسوم التوصيل', delivery),
    row('service_charge', 'Service fee', 'رسوم الخدمة', service, service > 0),
    row('discount_voucher', 'Promo code', 'رمز الخصم', 0 - discount, discount > 0),
    row('tip', 'Rider tip', 'إكرامية المندوب', 0, false),
    row('donation', 'Donation', 'التبرع', 0, false),
    row('total', 'Total', 'الإجمالي', total),
  ];
}

function addressOf({world, account, language}: SignedIn, {to}: PricedErrand) {
  const saved = bookOf(world, account.id).local.find(({id}) => id === to.address_id);
  if (saved) {
    const {address_id, custumer_address, delivery_address_shortname} = addressRecord(
      saved,
      language,
    );
    return {...to, address_id, custumer_address, delivery_address_shortname};
  }
  const {street, area} = postalAddress(to, language);
  return {
    latitude: to.latitude,
    longitude: to.longitude,
    address_id: null,
    custumer_address: [street, area].join(language ? '، ' : ', '),
    delivery_address_shortname: area,
  };
}

const suggestedCodes = (asked: SignedIn) =>
  Object.entries(PROMO_CODES)
    .filter(([name, one]) => !one.platform && (one.isSuggested || isActiveVoucher(asked, name)))
    .map(([name, one]) => ({code: name, message: aboutCode(asked, one)}));

/** An errand that can be paid, with everything that its checkout shows. */
export function verifyReplyOf(
  asked: SignedIn,
  errand: PricedErrand,
  etas?: ErrandQuote['etas'],
): Sent<typeof errandVerifyData> {
  const {goods, delivery, discount, total} = errand;
  const {order_info} = asked.fields;
  const about = aboutCodeOf(asked, errand);
  const isPurchase = errand.service_type === ServiceType.BUY_AND_DELIVER;
  return {
    payment_status: {
      isOnCashOnDelivery: 1,
      isOnOnlinePayment: 1,
      isOnWalletPayment: 1,
      isOnWalletPlusCashPayment: 1,
      isOnWalletPlusOnlinePayment: 1,
      OP_CS: 1,
      OP_QP: 1,
      isCharity: 0,
    },
    charges: {
      sub_total: goods || delivery,
      delivery_charge: delivery,
      total_price: total,
      total_discount: discount,
      cashback: 0,
      popup_message: about
        ? say([`Code applied: ${about}`, `تم تطبيق الرمز: ${about}`], asked)
        : '',
    },
    available_wallet_balance: balanceOf(asked),
    savedCards: savedCardsOf(asked),
    isOnPromoCode: 1,
    coupon_suggestions: suggestedCodes(asked),
    order_summary: billOf(asked, errand),
    vendor_location: errand.from,
    vendor_status: true,
    isOnScheduledOrder: flag(isPurchase),
    isScheduleOrderFourced: 0,
    scheduleType: 0,
    etas,
    deliveryAddress: addressOf(asked, errand),
    MasterCard_from_server: true,
    applePayEnabled: true,
    isEnableSaveTheCard: true,
    ...cardNoticeOf(asked),
    user_id: asked.account.id,
    user_api_key: `k-${asked.account.id}`,
    currencyCodeEn: marketCurrency(asked.market),
    tipping: tippingOf(asked),
    tip_amount: isRecord(order_info) ? (readNumber(order_info.tip_amount) ?? 0) : 0,
    For_Others: false,
    Others_Mobile_Number: '',
  };
}
