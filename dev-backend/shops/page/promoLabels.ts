import type {Asked} from '@dev-backend/asked';
import type {TownVendor} from '@dev-backend/shops/town';
import {isTreasureVendor} from '@dev-backend/shops/treasure';
import {money} from '@dev-backend/town/money';
import {picture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {Sent} from '@/records/shape';
import type {promoLabel} from '@/records/vendorPage';

import {PRO_MINIMUM, TREASURE_STEPS} from './details';
import {payLaterOf} from './payLater';
import {stampCardOf} from './stamps';

type Label = Sent<typeof promoLabel>;

const VENDOR_WITH_EVERY_LABEL = 1007;

/** What the label's sheet shows. */
function sheet(asked: Asked, from: number, most?: number): Label {
  const savings = {type: 'maxSavings', text: say(['You save up to', 'توفّر حتى'], asked)};
  return {
    info: [
      {
        type: 'minSpending',
        text: say(['Minimum order', 'الحد الأدنى للطلب'], asked),
        value: money(asked, from),
      },
      ...(most ? [{...savings, value: money(asked, most)}] : []),
      {
        type: 'validity',
        text: say(['Valid', 'الصلاحية'], asked),
        value: say(['Every day', 'كل يوم'], asked),
      },
    ],
    termsAndConditions: {
      title: say(['Terms and conditions', 'الشروط والأحكام'], asked),
      description: say(
        [
          'Applies to this shop only, while the offer lasts. It cannot be exchanged for cash.',
          'يسري العرض لدى هذا المتجر فقط وحتى انتهائه، ولا يمكن استبداله نقداً.',
        ],
        asked,
      ),
    },
  };
}

function rareLabels(asked: Asked): Label[] {
  const label = (promoType: string, english: string, arabic: string, more?: Label) => ({
    promoType,
    label: say([english, arabic], asked),
    ...more,
  });
  return [
    label('vendor_discount', '10% off with a code', 'خصم 10% بالرمز', {
      ...sheet(asked, 20, 20),
      voucherCode: 'SAVE10',
      badge: say(['New', 'جديد'], asked),
    }),
    label('product_discount', 'Deals on selected dishes', 'عروض على أطباق مختارة', {info: null}),
    label('product_discount_flat', `${money(asked, 5)} off`, `خصم ${money(asked, 5)}`, {
      ...sheet(asked, 20, 5),
      voucherCode: 'MINUS5',
    }),
    label('voucher_flat_fd', 'Free delivery with a code', 'توصيل مجاني بالرمز', {
      ...sheet(asked, 20),
      voucherCode: 'FREEDEL',
    }),
    label('vendor_cashback', `${money(asked, 25)} for your wallet`, `${money(asked, 25)} لمحفظتك`, {
      ...sheet(asked, 20),
      voucherCode: 'WALLET25',
    }),
    label('pro_only', 'Only with Pro', 'حصرياً لأعضاء برو', {
      ...sheet(asked, 30),
      textColor: '#3B1F87',
    }),
    label('order_and_win', 'Order and win', 'اطلب واربح', {
      icon: picture(asked.origin, 'icon', '🎁'),
    }),
    label('join_loyalty', 'Earn pearls', 'اجمع اللآلئ', {icon: picture(asked.origin, 'icon', '🦪')}),
  ];
}

export function promoLabelsOf(vendor: TownVendor, asked: Asked): Label[] {
  const {id, discount, delivery_charge, free_delivery_above: freeFrom} = vendor;
  const hasAll = id === VENDOR_WITH_EVERY_LABEL;
  const isFreeByPro = vendor.is_pro && Boolean(asked.account?.pro) && PRO_MINIMUM <= freeFrom;
  const card = stampCardOf(vendor, asked);
  const payLater = payLaterOf(vendor, asked);
  const most = Math.max(...TREASURE_STEPS.map(step => step.discount));
  const labels: (Label | false | undefined)[] = [
    card && {
      promoType: 'stamps',
      label: card.ready_to_claim
        ? say(['Your free drink is ready', 'مشروبك المجاني جاهز'], asked)
        : say(['Collect stamps', 'اجمع الأختام'], asked),
      icon: picture(asked.origin, 'icon', '⚪'),
      bgColor: card.ready_to_claim ? '#E4CCFF' : null,
      iconText: `${card.progress}/${card.redeem_amount}`,
      ready_to_claim: card.ready_to_claim > 0,
    },
    (hasAll || isTreasureVendor(id)) && {
      promoType: 'treasure_discount',
      label: say(
        [`Treasure: up to ${money(asked, most)} off`, `الكنز: خصم حتى ${money(asked, most)}`],
        asked,
      ),
      ...(isTreasureVendor(id) && {icon: picture(asked.origin, 'icon', '💎')}),
      ...sheet(asked, 50, most),
    },
    discount > 0 && {
      promoType: 'vendor_discount',
      label: say([`${discount}% off everything`, `خصم ${discount}% على كل شيء`], asked),
      ...sheet(asked, vendor.minimum_order),
    },
    (hasAll || (delivery_charge > 0 && freeFrom > 0 && !isFreeByPro)) && {
      promoType: 'free_delivery',
      label: say(
        [
          `Free delivery from ${money(asked, freeFrom)}`,
          `توصيل مجاني من ${money(asked, freeFrom)}`,
        ],
        asked,
      ),
      ...sheet(asked, freeFrom, delivery_charge),
    },
    payLater && {promoType: 'pay_later', label: payLater.title, icon: payLater.icon},
  ];
  return [...labels.flatMap(label => label || []), ...(hasAll ? rareLabels(asked) : [])];
}
