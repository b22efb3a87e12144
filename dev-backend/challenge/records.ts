import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {dateText} from '@dev-backend/pro/memberships';
import {money} from '@dev-backend/town/money';
import {bannerPicture, picture, scenePicture, tilePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {addressRequest, giftInfo} from '@/records/challenge';
import type {challengeAlert} from '@/records/orderTrack';
import type {Sent} from '@/records/shape';

import {prizeName, PRIZES} from './prizes';
import {
  challengeOf,
  type Finished,
  MINIMUM,
  parcelsIn,
  PLATFORMS,
  stepOrders,
  STEPS,
  stepsOf,
} from './progress';

const VERTICALS = [
  {name: ['Restaurants', 'المطاعم'], motif: '🍔'},
  {name: ['Market', 'السوق'], motif: '🛍️'},
  {name: ['Groceries', 'البقالة'], motif: '🥦'},
] as const;

const pagesOf = (asked: SignedIn) =>
  [
    {
      title: ['Order and move ahead', 'اطلب وتقدّم'],
      line: [
        `Every order of ${money(asked, MINIMUM)} or more opens a lock.`,
        `كل طلب بقيمة ${money(asked, MINIMUM)} أو أكثر يفتح قفلاً.`,
      ],
      motif: '🛍️ 🍔 🛵',
    },
    {
      title: ['Beat the clock', 'سابق الوقت'],
      line: [
        `You have two weeks for all ${STEPS} locks.`,
        `أمامك أسبوعان لفتح الأقفال الـ${STEPS}.`,
      ],
      motif: '⏰ 🔓 ✨',
    },
    {
      title: ['Pick a box', 'اختر صندوقاً'],
      line: ['There is a gift in every one of them.', 'في كل صندوق هدية.'],
      motif: '🎁 🎉 ✨',
    },
  ] as const;

const termsOf = (asked: SignedIn) =>
  [
    [
      `A delivery order of ${money(asked, MINIMUM)} or more makes one step. Take-away and cancelled orders do not count.`,
      `كل طلب توصيل بقيمة ${money(asked, MINIMUM)} أو أكثر يُحتسب خطوة. لا تُحتسب طلبات الاستلام ولا الطلبات الملغاة.`,
    ],
    ['Steps are lost when the time runs out.', 'تسقط الخطوات عند انتهاء الوقت.'],
    ['A gift cannot be exchanged for cash.', 'لا يمكن استبدال الهدية بمبلغ نقدي.'],
  ] as const;

function historyEntry(asked: SignedIn, {at, prize}: Finished) {
  const won = PRIZES[prize ?? -1];
  const name = won && prizeName(asked, won);
  const sub_title = dateText(asked, at);
  return name
    ? {
        title: name,
        sub_title,
        status: 'completed',
        description: say(
          [
            `You made all ${STEPS} steps in time and opened a box. In it you found: ${name}.`,
            `أكملت الخطوات الـ${STEPS} في الوقت المحدد وفتحت صندوقاً، فوجدت فيه: ${name}.`,
          ],
          asked,
        ),
      }
    : {
        title: say(['Time ran out', 'انتهى الوقت'], asked),
        sub_title,
        status: 'failed',
        description: null,
      };
}

/** What the cart says of the challenge. No order counts while a gift waits to be opened. */
function cartWords(asked: SignedIn, isComplete: boolean) {
  const description = isComplete
    ? say(['Open your gift, and the next one begins', 'افتح هديتك لتبدأ الهدية التالية'], asked)
    : say(
        [
          `Add ${money(asked, '###')} to get closer to your gift`,
          `أضف ${money(asked, '###')} لتقترب من هديتك`,
        ],
        asked,
      );
  return {
    description,
    description_completed: isComplete
      ? description
      : say(['This order counts for your gift', 'هذا الطلب يقرّبك من هديتك'], asked),
  };
}

export function challengeRecord(asked: SignedIn): Sent<typeof giftInfo> {
  const {origin} = asked;
  const challenge = challengeOf(asked);
  const active_bars = stepsOf(asked, challenge);
  const isComplete = active_bars === STEPS;
  return {
    id: challenge.id,
    bar_count: String(STEPS),
    active_bars,
    can_claim: isComplete,
    end_time: new Date(challenge.ends_at).toISOString(),
    minimum_order_value: MINIMUM,
    include_takeaway: false,
    supported_platforms: PLATFORMS,
    show_platforms: 1,
    supported_platforms_section: VERTICALS.map(({name, motif}) => ({
      name: say(name, asked),
      image: tilePicture(asked, motif),
    })),
    includedGifts: {
      title: say(['What you can win', 'ما يمكنك ربحه'], asked),
      description: say(['One of these will be yours.', 'إحدى هذه الهدايا ستكون لك.'], asked),
      items: PRIZES.map((prize, index) => ({
        id: index + 1,
        title: prizeName(asked, prize),
        image: tilePicture(asked, prize.motif),
      })),
    },
    onboarding: pagesOf(asked).map(({title, line, motif}, seed) => ({
      title: say(title, asked),
      description: say(line, asked),
      image: scenePicture(asked, 'cover', motif, seed),
    })),
    invite: {
      title: say(['Invite a friend. Skip a box', 'ادعُ صديقاً وتخطَّ صندوقاً'], asked),
      description: say(
        [
          `When a new friend’s first ${money(asked, MINIMUM)}+ order is delivered`,
          `عند توصيل أول طلب لصديق جديد بقيمة ${money(asked, MINIMUM)} أو أكثر`,
        ],
        asked,
      ),
      button_text: say(['Invite friends', 'ادعُ أصدقاءك'], asked),
    },
    terms: {
      title: say(['Terms of the challenge', 'شروط التحدّي'], asked),
      content: termsOf(asked)
        .map(term => say(term, asked))
        .join('\n\n'),
    },
    challenge_history: challenge.history.length
      ? challenge.history.map(finished => historyEntry(asked, finished))
      : null,
    reward_bg_img: picture(asked.origin, 'ground', '⭐'),
    alerts: {
      cart_progress: {
        ...cartWords(asked, isComplete),
        image: picture(origin, 'icon', '🎁'),
      },
    },
  };
}

/** Asks for the address of the oldest gift that has none. */
export function missingAddress(asked: SignedIn): Sent<typeof addressRequest> | null {
  const waiting = Object.entries(parcelsIn(asked.world)).find(
    ([, {customer_id, address_id}]) => customer_id === asked.account.id && !address_id,
  );
  return waiting
    ? {
        reward_id: Number(waiting[0]),
        title: say(['Where shall we bring your gift?', 'إلى أين نوصل هديتك؟'], asked),
        description: say(
          ['It leaves as soon as we know.', 'ستنطلق إليك فور اختيار العنوان.'],
          asked,
        ),
      }
    : null;
}

/** The step that an order has made in the running challenge, for its tracking page. */
export function stepAlert(asked: SignedIn, order: TownOrder): Sent<typeof challengeAlert> | null {
  const challenge = challengeOf(asked);
  const position = stepOrders(asked, challenge).indexOf(order.id);
  if (position < 0) {
    return null;
  }
  const step = challenge.head_start + position + 1;
  return step === STEPS
    ? {
        type: 'complete',
        title: say(['Challenge complete!', 'أكملت التحدّي!'], asked),
        description: say(['Your gift waits on the home page', 'هديتك بانتظارك في الرئيسية'], asked),
      }
    : {
        type: 'progress',
        title: say(['One step closer to your gift', 'اقتربت خطوة من هديتك'], asked),
        description: say([`Step ${step} of ${STEPS}`, `الخطوة ${step} من ${STEPS}`], asked),
        // A light one: the app writes on it in black.
        image: bannerPicture(asked, {shape: 'slim', motif: '🎁 ✨', seed: 7}),
      };
}
