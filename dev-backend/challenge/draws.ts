import type {SignedIn} from '@dev-backend/guards';
import {Group} from '@dev-backend/listing/filters';
import {ordersOf} from '@dev-backend/orders/orders';
import {goodsOf} from '@dev-backend/orders/tracking/orderGoods';
import {dateText} from '@dev-backend/pro/memberships';
import {money} from '@dev-backend/town/money';
import {bannerPicture, picture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {PlatformType} from '@/constants/enumerations';
import type {drawInfo} from '@/records/draws';
import type {Sent} from '@/records/shape';

import {DAY, stands} from './progress';

/** Riyals of one order for each ticket. The cart tells the same figure. */
const DRAW_LIMIT = 50;
const WEEK = 7 * DAY;
/** Thursdays at 20:00 in the town; the clock's first day was a Thursday. */
const DRAW_HOUR = 17 * 3_600_000;

/** One after the other, week by week. With four of them, the monthly draw would always have the same. */
const WINNERS = [
  ['Maryam A.', 'مريم ع.'],
  ['Khalid S.', 'خالد س.'],
  ['Noora H.', 'نورة ح.'],
  ['Joseph M.', 'جوزيف م.'],
  ['Reem K.', 'ريم ك.'],
] as const;
const PAST_DRAWS = 4;

const nextDraw = (time: number, every: number) =>
  Math.floor((time - DRAW_HOUR) / every + 1) * every + DRAW_HOUR;
const moment = (time: number) => new Date(time).toISOString();

export function drawsRecord(asked: SignedIn): Sent<typeof drawInfo> {
  const {world, account, origin} = asked;
  const time = now(world).getTime();
  const ticketsSince = (lastDraw: number) =>
    ordersOf(world, account.id)
      .filter(order => stands(order) && order.placed_at >= lastDraw)
      .reduce((sum, order) => sum + Math.floor(goodsOf(order) / DRAW_LIMIT), 0);
  const kind = (span: number, title: string, prize: string) => {
    const next = nextDraw(time, span);
    return {title, prize, next, tickets: ticketsSince(next - span)};
  };
  const weekly = kind(WEEK, say(['Weekly draw', 'السحب الأسبوعي'], asked), money(asked, '1,000'));
  const monthly = kind(
    4 * WEEK,
    say(['Monthly draw', 'السحب الشهري'], asked),
    money(asked, '10,000'),
  );
  const past = Array.from({length: PAST_DRAWS}, (_, age) => {
    const at = weekly.next - (age + 1) * WEEK;
    const name = WINNERS[Math.floor(at / WEEK) % WINNERS.length] ?? WINNERS[0];
    const {title, prize} = (monthly.next - at) % (4 * WEEK) === 0 ? monthly : weekly;
    return {type: title, prize, date: dateText(asked, at), winner: say(name, asked)};
  });
  const winnersOf = ({title}: typeof weekly) =>
    past
      .filter(({type}) => type === title)
      .map(({winner, date}) => ({title: winner, subtitle: date}));
  const earning = say(
    [
      `One ticket for every ${money(asked, DRAW_LIMIT)} of an order`,
      `تذكرة عن كل ${money(asked, DRAW_LIMIT)} في الطلب`,
    ],
    asked,
  );
  const notice = say(
    ['Winners are called within three days.', 'نتصل بالفائزين خلال ثلاثة أيام.'],
    asked,
  );

  return {
    widget_title: say(['Your draw tickets', 'تذاكرك في السحب'], asked),
    no_tickets_widget: {
      title: say(
        [`Order and win ${money(asked, '10,000')}`, `اطلب واربح\n${money(asked, '10,000')}`],
        asked,
      ),
      image: bannerPicture(asked, {shape: 'strip', motif: '🎟️ 🏆', seed: 2}),
    },
    info: {
      count: weekly.tickets + monthly.tickets,
      draws: [
        {
          type: 'weekly',
          title: weekly.title,
          prizeLabel: weekly.prize,
          nextDrawDate: moment(weekly.next),
          ticketsCount: weekly.tickets,
          icon: picture(origin, 'icon', '🎟️'),
        },
        {
          type: 'monthly',
          title: monthly.title,
          prizeLabel: monthly.prize,
          nextDrawDate: null,
          drawDate: moment(monthly.next),
          ticketsCount: String(monthly.tickets),
          icon: picture(origin, 'icon', '🏆'),
        },
      ],
      terms_and_conditions: {
        title: say(['Terms of the draws', 'شروط السحوبات'], asked),
        content: `<div dir="auto" style="font-family:sans-serif;padding:8px"><p>${earning}.</p><p>${notice}</p></div>`,
      },
    },
    phase: {startDate: moment(monthly.next - 4 * WEEK), endDate: moment(monthly.next)},
    rules: {
      title: say(['How it works', 'كيف تشارك'], asked),
      description: say(
        ['Every ticket takes part in both draws.', 'كل تذكرة تدخل السحبين معاً.'],
        asked,
      ),
      list: [
        {id: 'order', title: say(['Order and collect', 'اطلب واجمع'], asked), description: earning},
        {
          id: 'weekly',
          title: weekly.title,
          subtitle: say(['Every Thursday', 'كل خميس'], asked),
          winners: winnersOf(weekly),
        },
        {
          id: 'monthly',
          title: monthly.title,
          subtitle: say(['Every four weeks', 'كل أربعة أسابيع'], asked),
          winners: winnersOf(monthly),
        },
      ],
    },
    history: {title: say(['Past draws', 'السحوبات السابقة'], asked), list: past},
    target: {platform_id: PlatformType.RESTAURANT, filter_id: Group.TOP_RATED},
  };
}
