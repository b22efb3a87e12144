import {stepAlert} from '@dev-backend/challenge/records';
import type {SignedIn} from '@dev-backend/guards';
import {ON_TIME_VOUCHERS} from '@dev-backend/orders/onTimePage';
import type {TownOrder} from '@dev-backend/orders/order';
import {earnsPearls} from '@dev-backend/pearls/account';
import {cashbackOf, paidForGoods, pearlsOf} from '@dev-backend/pearls/earning';
import {orderIntro} from '@dev-backend/pearls/joinRoutes';
import {proCashbackOf} from '@dev-backend/pro/cashback';
import {money} from '@dev-backend/town/money';
import {say} from '@dev-backend/words';

import type {orderTrack} from '@/records/orderTrack';
import type {Sent} from '@/records/shape';

type Fields = Partial<Sent<typeof orderTrack>>;

/** Pearls and cashback, by the rules of the checkout's bill. */
export function earningsOf(asked: SignedIn, order: TownOrder): Fields {
  const {pearls, pro} = asked.account;
  const paid = earnsPearls(asked, order) ? paidForGoods(asked.world, order) : 0;
  const earned = pearlsOf(paid);
  const proCashback = pro ? proCashbackOf(asked, order) : 0;
  const intro = orderIntro(asked);
  const offer = {
    image: intro.image,
    title: say(['Earn {pearls_count} pearls', 'اللآلئ التي تكسبها: {pearls_count}'], asked),
    description: say(
      ['Join the club, and this order counts.', 'انضم إلى النادي ليُحتسب هذا الطلب.'],
      asked,
    ),
  };
  return {
    loyalty_info: pearls && {
      loyalty_earnings: {
        pearls_earned: earned,
        cashback_earned: cashbackOf(paid, pearls.tier),
      },
    },
    // Tickets, donations, errands and what has been delivered earn nothing, so they invite nobody.
    can_earn_pearls:
      pearls || earned === 0 ? null : {pearls_count: earned, track: offer, placed: offer, intro},
    order_cashback:
      proCashback > 0
        ? {label: say(['Pro cashback', 'استرداد برو النقدي'], asked), value: proCashback}
        : null,
    alertData: stepAlert(asked, order),
  };
}

export function onTimePromise(asked: SignedIn): Fields {
  return {
    ontime: {
      title: say(['On-time assurance', 'ضمان الوصول في الموعد'], asked),
      description: say(['If we are late, you get a voucher.', 'إن تأخرنا فلك قسيمة منّا.'], asked),
      btnText: say(['Details', 'التفاصيل'], asked),
    },
    vouchers: {
      title: say(['On time, or we make it up', 'في الموعد، أو نعوّضك'], asked),
      description: say(
        ['The later we are, the more you get.', 'كلما زاد التأخير زادت قيمة القسيمة.'],
        asked,
      ),
      items: ON_TIME_VOUCHERS.map(voucher => voucherLine(asked, voucher)),
    },
  };
}

const voucherLine = (asked: SignedIn, [minutes, amount]: readonly [number, number]) => ({
  title: say([`${money(asked, amount)} voucher`, `قسيمة بقيمة ${money(asked, amount)}`], asked),
  description: say([`${minutes} minutes late`, `عند التأخر ${minutes} دقيقة`], asked),
});

/** Every tenth of the past orders came late. */
export function lateVoucher(asked: SignedIn, {id}: TownOrder): Fields {
  const title = say(['Sorry we were late', 'نعتذر عن التأخير'], asked);
  const description = say(['A voucher is waiting for you.', 'هناك قسيمة بانتظارك.'], asked);
  return id < 200_000 && id % 10 === 7
    ? {
        ontime: {title, description, btnText: say(['Claim', 'استلمها'], asked), claim: true},
        vouchers: {title, description, items: [voucherLine(asked, ON_TIME_VOUCHERS[0])]},
      }
    : {};
}
