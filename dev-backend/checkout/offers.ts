import type {SignedIn} from '@dev-backend/guards';
import {menuOf, productRecord} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {money} from '@dev-backend/town/money';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {PlatformType} from '@/constants/enumerations';
import type {CharityOffer, ShipmentRate, Tipping} from '@/records/verify';
import {roundToCents} from '@/utils/price/cents';

/** The tip that a customer has chosen to give every time. */
const usualTipsIn = recordsOf('usualTips', (): Record<number, number> => ({}));

/** `isUsual` is the switch beside the tip: off, the usual tip is given up. Absent, nobody was asked. */
export function noteUsualTip({world, account}: SignedIn, tip: number, isUsual?: boolean) {
  const usual = usualTipsIn(world);
  if (isUsual === false) {
    delete usual[account.id];
  } else if (isUsual && tip > 0) {
    usual[account.id] = tip;
  }
}

const TIPS = [3, 5, 10];

export function tippingOf(asked: SignedIn): Tipping {
  const usual = usualTipsIn(asked.world)[asked.account.id] ?? 0;
  const isCustom = usual > 0 && !TIPS.includes(usual);
  return {
    amounts: [
      ...TIPS.map(value => ({
        label: money(asked, value),
        value,
        is_selected: value === usual,
        is_custom: false,
      })),
      {
        label: say(['Custom', 'مبلغ آخر'], asked),
        value: isCustom ? usual : 0,
        is_selected: isCustom,
        is_custom: true,
      },
    ],
    info: {
      title: say(['Tip your rider', 'أكرم المندوب'], asked),
      sub_title: say(['Say thank you with a tip', 'قل شكراً بإكرامية'], asked),
      description: say(['All of it goes to the rider.', 'تصل كاملة إلى المندوب.'], asked),
      desc: [
        say(['Choose an amount, or enter your own.', 'اختر مبلغاً أو أدخل مبلغاً آخر.'], asked),
        say(['It is paid together with your order.', 'تُدفع الإكرامية مع طلبك.'], asked),
        say(['The rider receives it after the delivery.', 'يستلمها المندوب بعد التوصيل.'], asked),
      ],
    },
    min_value: 1,
    max_value: 100,
    save_tip_amount: usual > 0,
    show_savedefault_switch: true,
  };
}

export function charityOfferOf(asked: SignedIn): CharityOffer | undefined {
  const charity = Object.values(vendorsIn(asked.world)).find(
    ({platform, discount}) => platform === PlatformType.CHARITY && discount === 0,
  );
  const gifts = (charity ? menuOf(asked.world, charity) : [])
    .filter(gift => !gift.promotion)
    .sort((a, b) => a.price - b.price);
  return (
    charity && {
      title: say(['Add a donation', 'أضف تبرعاً'], asked),
      subTitle: say(
        ['The charity receives the whole amount.', 'تستلم الجمعية المبلغ كاملاً.'],
        asked,
      ),
      products: gifts.slice(0, 4).map(gift => ({
        ...productRecord(gift, charity, asked),
        price: gift.price,
        product_vendor_id: charity.id,
      })),
    }
  );
}

/** The Aramex cash price is the whole amount, with the goods. */
export const shipmentRatesFor = (goods: number): ShipmentRate[] => [
  {id: 'aramex-paid', provider: 'aramex', paymenMode: 2, price: 35},
  {id: 'aramex-cash', provider: 'aramex', paymenMode: 1, price: roundToCents(goods + 45)},
  {id: 'dhl-paid', provider: 'dhl', paymenMode: 2, price: 52.5},
];
