import type {Asked} from '@dev-backend/asked';
import {Group} from '@dev-backend/listing/filters';
import {TIERS} from '@dev-backend/town/accounts';
import {pearlPicture, scenePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {PEARL_TIER_LEVEL, PlatformType} from '@/constants/enumerations';
import type {pearlBenefit, pearlBubble} from '@/records/pearls';
import type {Sent} from '@/records/shape';

import {expiringOf} from './account';
import {spaced, TIER_BOUNDS} from './tiers';

const {BRONZE, SILVER, GOLD, PLATINUM, DIAMOND} = PEARL_TIER_LEVEL;

type Benefit = {
  name: Words;
  /** Without it the card has no sheet. */
  about?: Words;
  motif: string;
  /** What each tier gets, from Bronze up; nothing where it is empty. */
  values: readonly string[];
  isUpcoming?: true;
};

const BENEFITS: Benefit[] = [
  {
    name: ['Pearl for every riyal', 'لؤلؤة عن كل ريال'],
    about: [
      'Every riyal that you spend on goods earns a pearl, as soon as the order is delivered.',
      'كل ريال تنفقه على المشتريات يمنحك لؤلؤة فور توصيل الطلب.',
    ],
    motif: '🦪',
    values: ['1', '1', '1', '1', '1'],
  },
  {
    name: ['Cashback on orders', 'استرداد نقدي على الطلبات'],
    about: ['A share of every order comes back to you.', 'يعود إليك جزء من قيمة كل طلب.'],
    motif: '💰',
    values: ['', '', '2%', '2%', '2%'],
  },
  {
    name: ['Free monthly deliveries', 'توصيلات مجانية شهرياً'],
    about: [
      'We bring it on the house, from any restaurant in town.',
      'التوصيل علينا، من أي مطعم في المدينة.',
    ],
    motif: '🛵',
    values: ['', '1', '3', '6', '12'],
  },
  {
    name: ['Off on your birthday', 'خصم في عيد ميلادك'],
    about: [
      'A treat for one order in the week of your birthday.',
      'هدية على طلب واحد في أسبوع عيد ميلادك.',
    ],
    motif: '🎂',
    values: ['5%', '10%', '15%', '20%', '30%'],
  },
  {
    name: ['Priority support', 'أولوية في الدعم'],
    motif: '🎧',
    values: ['', '', '', '24/7', '24/7'],
  },
  {
    name: ["Chef's table evenings", 'أمسيات مائدة الشيف'],
    about: [
      'Invitations to tastings with the best chefs in town.',
      'دعوات لأمسيات تذوّق مع أمهر طهاة المدينة.',
    ],
    motif: '🍽️',
    values: ['1', '1', '2', '4', '6'],
    isUpcoming: true,
  },
];

const valueOn = ({values}: Benefit, level: PEARL_TIER_LEVEL) => values[level - 1] ?? '';
const ownLevel = ({account}: Asked) => account?.pearls?.tier ?? BRONZE;

/** What the tier gives; a benefit of the next tier shows with a lock. */
export function benefitsOf(asked: Asked, level: PEARL_TIER_LEVEL): Sent<typeof pearlBenefit>[] {
  const shown = BENEFITS.filter(one => valueOn(one, level) || valueOn(one, level + 1));
  return shown
    .sort((one, other) => Number(!valueOn(one, level)) - Number(!valueOn(other, level)))
    .map(benefit => {
      const id = BENEFITS.indexOf(benefit) + 1;
      const name = say(benefit.name, asked);
      const image = scenePicture(asked, 'square', benefit.motif, id);
      return {
        id,
        name,
        value: valueOn(benefit, level) || null,
        image,
        is_upcoming: benefit.isUpcoming ?? 0,
        is_locked: level > ownLevel(asked) || !valueOn(benefit, level),
        info: benefit.about && {
          title: name,
          description: say(benefit.about, asked),
          footer: say(
            ['Yours for as long as you keep your level.', 'لك ما دمت محافظاً على مستواك.'],
            asked,
          ),
          image,
          action_text: say(['Order now', 'اطلب الآن'], asked),
          action: benefit.isUpcoming ? null : {platform_id: PlatformType.RESTAURANT},
        },
      };
    });
}

/** The rows of one tier on the page of levels. */
export const levelFacts = (asked: Asked, level: PEARL_TIER_LEVEL) =>
  BENEFITS.filter(one => !one.isUpcoming && valueOn(one, level)).map(one => ({
    label: say(one.name, asked),
    value: valueOn(one, level),
  }));

const NEXT = {[BRONZE]: SILVER, [SILVER]: GOLD, [GOLD]: PLATINUM, [PLATINUM]: DIAMOND} as const;

/** It names no balance: the app keeps the landing while pearls come and go. */
export function bubbleOf(asked: Asked, level: PEARL_TIER_LEVEL): Sent<typeof pearlBubble> {
  const {account, world, origin} = asked;
  const name = say(TIERS[level], asked);
  const {from} = TIER_BOUNDS[level];
  if (level > ownLevel(asked)) {
    return {
      text: say([`Unlocks at #${spaced(from)} pearls#`, `يُفتح عند #${from} لؤلؤة#`], asked),
      type: 'info',
      info: {
        title: say([`The way to ${name}`, `الطريق إلى المستوى ال${name}`], asked),
        description: say(
          [
            `Collect ${spaced(from)} pearls in all. Spending them does not set you back.`,
            `اجمع ${from} لؤلؤة إجمالاً. إنفاقها لا يؤخّر تقدّمك.`,
          ],
          asked,
        ),
        image: pearlPicture(origin, level),
        action_text: say(['Start collecting', 'ابدأ الجمع'], asked),
        action: {platform_id: PlatformType.RESTAURANT},
      },
    };
  }
  if (level === DIAMOND || (level === GOLD && account && expiringOf({world, account}))) {
    return {
      text: say(['Some pearls #expire soon#', 'بعض لآلئك #تنتهي قريباً#'], asked),
      type: 'info',
      fire: true,
      info: {
        title: say(['Use them while they shine', 'استخدمها قبل أن يخفت بريقها'], asked),
        description: say(['Pearls last for 90 days.', 'تبقى اللآلئ صالحة لمدة 90 يوماً.'], asked),
        footer: say(['The oldest are spent first.', 'تُصرف الأقدم أولاً.'], asked),
        image: scenePicture(asked, 'square', '⏳', level),
        action_text: say(['See my history', 'اعرض سجلّي'], asked),
        action: 'type:transactions',
      },
    };
  }
  const next = say(TIERS[NEXT[level]], asked);
  return {
    text: say([`Get closer to #${next}#`, `اقترب من #المستوى ال${next}#`], asked),
    type: 'order',
    fire: level > BRONZE,
    info: {filter: {platform_id: PlatformType.RESTAURANT, filter_id: Group.TOP_RATED}},
  };
}
