import {stepAlert} from '@dev-backend/challenge/records';
import type {SignedIn} from '@dev-backend/guards';
import {ON_TIME_VOUCHERS} from '@dev-backend/orders/onTimePage';
import type {TownOrder} from '@dev-backend/orders/order';
import {cashbackOf, paidForGoods, pearlsOf} from '@dev-backend/pearls/earning';
import {orderIntro} from '@dev-backend/pearls/joinRoutes';
import {proCashbackOf} from '@dev-backend/pro/cashback';
import {say} from '@dev-backend/shops/page/details';
import {money} from '@dev-backend/town/money';

import type {orderTrack} from '@/records/orderTrack';
import type {Sent} from '@/records/shape';

type Fields = Partial<Sent<typeof orderTrack>>;

/** Pearls and cashback, by the rules of the checkout's bill. */
export function earningsOf(asked: SignedIn, order: TownOrder): Fields {
  const {pearls, pro} = asked.account;
  const paid = paidForGoods(asked.world, order);
  const earned = pearlsOf(paid);
  const intro = orderIntro(asked);
  const offer = {
    image: intro.image,
    title: say(asked, 'Earn {pearls_count} pearls', 'اكسب {pearls_count} لؤلؤة'),
    description: say(
      asked,
      'Join the club, and this order counts.',
      'انضم إلى النادي ليُحتسب هذا الطلب.',
    ),
  };
  return {
    loyalty_info: pearls && {
      loyalty_earnings: {
        pearls_earned: earned,
        cashback_earned: cashbackOf(paid, pearls.tier),
      },
    },
    // Tickets, donations and errands earn nothing that could be a reason to join.
    can_earn_pearls:
      pearls || earned === 0 ? null : {pearls_count: earned, track: offer, placed: offer, intro},
    order_cashback: pro && {
      label: say(asked, 'Pro cashback', 'استرداد برو النقدي'),
      value: proCashbackOf(asked.world, order),
    },
    alertData: stepAlert(asked, order),
  };
}

export function onTimePromise(asked: SignedIn): Fields {
  return {
    ontime: {
      title: say(asked, 'On-time assurance', 'ضمان الوصول في الموعد'),
      description: say(asked, 'If we are late, you get a voucher.', 'إن تأخرنا فلك قسيمة منّا.'),
      btnText: say(asked, 'Details', 'التفاصيل'),
    },
    vouchers: {
      title: say(asked, 'On time, or we make it up', 'في الموعد، أو نعوّضك'),
      description: say(
        asked,
        'The later we are, the more you get.',
        'كلما زاد التأخير زادت قيمة القسيمة.',
      ),
      items: ON_TIME_VOUCHERS.map(voucher => voucherLine(asked, voucher)),
    },
  };
}

const voucherLine = (asked: SignedIn, [minutes, amount]: readonly [number, number]) => ({
  title: say(asked, `${money(asked, amount)} voucher`, `قسيمة بقيمة ${money(asked, amount)}`),
  description: say(asked, `${minutes} minutes late`, `عند التأخر ${minutes} دقيقة`),
});

/** Every tenth of the past orders came late. */
export function lateVoucher(asked: SignedIn, {id}: TownOrder): Fields {
  const title = say(asked, 'Sorry we were late', 'نعتذر عن التأخير');
  const description = say(asked, 'A voucher is waiting for you.', 'هناك قسيمة بانتظارك.');
  return id < 200_000 && id % 10 === 7
    ? {
        ontime: {title, description, btnText: say(asked, 'Claim', 'استلمها'), claim: true},
        vouchers: {title, description, items: [voucherLine(asked, ON_TIME_VOUCHERS[0])]},
      }
    : {};
}
