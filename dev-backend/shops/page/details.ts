import type {Asked} from '@dev-backend/asked';
import {linkTo, vendorRecord} from '@dev-backend/shops/records';
import type {TownVendor} from '@dev-backend/shops/town';
import {isTreasureVendor} from '@dev-backend/shops/treasure';
import {money} from '@dev-backend/town/money';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import type {VendorDetails, VendorPro} from '@/records/vendor';
import type {BottomDetails, TreasureDiscountLevel} from '@/records/vendorPage';

import {chefsOf} from './chefs';

/** It brings its orders itself, and wraps gifts. */
export const SELF_DELIVERING_VENDOR = 1014;
/** From this subtotal on, members pay no delivery at a Pro vendor. */
export const PRO_MINIMUM = 30;

function proBar(asked: Asked, {id, delivery_charge}: TownVendor): VendorPro {
  if (id % 10 === 0 || delivery_charge === 0) {
    const text = say(['3% cashback with Pro', 'استرداد 3% مع برو'], asked);
    return {is_pro_vendor: true, action: 'cashback', min_order_value: PRO_MINIMUM, text};
  }
  return {
    is_pro_vendor: true,
    action: 'pro',
    min_order_value: PRO_MINIMUM,
    bg_color: '#EFEAFD',
    text_color: '#3B1F87',
    ...(asked.account?.pro
      ? {
          text: say(
            [
              `Free delivery from ${money(asked, PRO_MINIMUM)}`,
              `توصيل مجاني من ${money(asked, PRO_MINIMUM)}`,
            ],
            asked,
          ),
        }
      : {
          text: say(['Free delivery with Pro', 'توصيل مجاني مع برو'], asked),
          btn_text: say(['Join', 'اشترك'], asked),
        }),
  };
}

const openingHours = (asked: Asked) => [
  {label: say(['Sunday to Thursday', 'الأحد إلى الخميس'], asked), value: '09:00 – 23:00'},
  {label: say(['Friday', 'الجمعة'], asked), value: '13:00 – 01:00'},
  {label: say(['Saturday', 'السبت'], asked), value: '09:00 – 01:00'},
];

export function vendorDetailsRecord(vendor: TownVendor, asked: Asked): VendorDetails {
  const record = vendorRecord(vendor, asked);
  const message = say(
    [
      `Order from ${record.name} on Movaro: ${linkTo(vendor)}`,
      `اطلب من ${record.name} على موفارو: ${linkTo(vendor)}`,
    ],
    asked,
  );
  const isCharity = vendor.platform === PlatformType.CHARITY;
  return {
    ...record,
    banner: record.image,
    hide_page_header: false,
    shareVendorMessage: message,
    share_vendor_message: message,
    isMovaroCharity: isCharity,
    isTreasureVendor: isTreasureVendor(vendor.id),
    cuisine_details: {'Cuisine Name': vendor.kind.cuisine[0]},
    delivery_charge: isCharity ? 0 : vendor.delivery_charge,
    free_delivery_above: vendor.free_delivery_above,
    minimum_order: isCharity ? 0 : vendor.minimum_order,
    have_gift_feature:
      vendor.id === SELF_DELIVERING_VENDOR || vendor.platform === PlatformType.FLOWERS,
    is_open: vendor.is_open,
    is_busy: vendor.busy_by > 0,
    is_takeaway: vendor.has_takeaway,
    is_delivery_by_vendor: vendor.id === SELF_DELIVERING_VENDOR,
    chefs: chefsOf(vendor, asked),
    opening_hours: openingHours(asked),
    ...(vendor.is_pro && !isCharity && {pro_data: proBar(asked, vendor)}),
  };
}

/** What comes off a subtotal at a treasure vendor, and from where on. */
export const TREASURE_STEPS = [
  {min: 0, discount: 0},
  {min: 50, discount: 10},
  {min: 100, discount: 25},
  {min: 150, discount: 45},
];
const NO_END = 100_000;

export const treasureLevels = (asked: Asked): TreasureDiscountLevel[] =>
  TREASURE_STEPS.map(({min, discount}, index) => {
    const next = TREASURE_STEPS[index + 1];
    return {
      min,
      max: next ? next.min - 0.01 : NO_END,
      discount,
      nextDiscount: next?.discount ?? discount,
      header: discount
        ? say(
            [`${money(asked, discount)} off unlocked`, `حصلت على خصم ${money(asked, discount)}`],
            asked,
          )
        : say(['Your treasure is waiting', 'كنزك بانتظارك'], asked),
      label: next
        ? say(
            [
              `Add ${money(asked, '[LEFTOVER]')} to save ${money(asked, '[DISCOUNT]')}`,
              `أضف ${money(asked, '[LEFTOVER]')} لتوفّر ${money(asked, '[DISCOUNT]')}`,
            ],
            asked,
          )
        : say(['You have the biggest discount', 'حصلت على أكبر خصم'], asked),
    };
  });

export const donationSteps = (asked: Asked): BottomDetails => ({
  title: say(['How your donation arrives', 'كيف يصل تبرعك'], asked),
  steps: [
    say(['Choose what you want to give.', 'اختر ما تودّ التبرع به.'], asked),
    say(['Pay by card or from your wallet.', 'ادفع بالبطاقة أو من محفظتك.'], asked),
    say(['The charity receives the whole amount.', 'تستلم الجمعية المبلغ كاملاً.'], asked),
  ],
});
