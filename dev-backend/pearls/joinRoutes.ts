import {Hono} from 'hono';

import type {Asked, TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {pearlPicture, tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import type {pearlIntro} from '@/records/pearlsClub';
import {loyaltyJoinPost, loyaltyOnboardingGet} from '@/records/routes/pearlsClub';
import {isRecord, type Sent} from '@/records/shape';

import {joinClub} from './account';

/** What invites to the club, and joining it. */
export const pearlJoinRoutes = new Hono<TownEnv>();

const FEATURES = [
  {
    motif: '🦪',
    title: {en: 'Earn pearls', ar: 'اكسب اللآلئ'},
    subtitle: {en: 'One for every riyal that you spend', ar: 'لؤلؤة عن كل ريال تنفقه'},
  },
  {
    motif: '👑',
    title: {en: 'Climb five tiers', ar: 'ارتقِ في خمسة مستويات'},
    subtitle: {en: 'Each brings benefits of its own', ar: 'لكل مستوى مزاياه الخاصة'},
  },
  {
    motif: '🎁',
    title: {en: 'Redeem rewards', ar: 'استبدل المكافآت'},
    subtitle: {en: 'Vouchers, cashback and gifts', ar: 'قسائم واسترداد نقدي وهدايا'},
  },
];

type Item = [english: string, arabic: string, motif?: string];

const SECTIONS: {key: string; title: Words; items: Item[]}[] = [
  {
    key: 'cuisines',
    title: ['Favourite food', 'طعامك المفضل'],
    items: [
      ['Burgers', 'برغر', '🍔'],
      ['Pizza', 'بيتزا', '🍕'],
      ['Sushi', 'سوشي', '🍣'],
      ['Grills', 'مشاوي', '🍢'],
      ['Indian', 'هندي', '🍛'],
      ['Healthy', 'صحي', '🥗'],
      ['Desserts', 'حلويات', '🍰'],
      ['Coffee', 'قهوة', '☕'],
      ['Seafood', 'بحري', '🦐'],
      ['Bakery', 'مخبوزات', '🥐'],
    ],
  },
  {
    key: 'shopping',
    title: ['Shopping', 'التسوّق'],
    items: [
      ['Groceries', 'البقالة'],
      ['Flowers and gifts', 'الورود والهدايا'],
      ['Beauty', 'الجمال'],
      ['Electronics', 'الإلكترونيات'],
      ['Toys', 'الألعاب'],
      ['Home and garden', 'المنزل والحديقة'],
      [' Pets ', 'الحيوانات الأليفة'],
    ],
  },
  {
    key: 'leisure',
    title: ['Free time', 'وقت الفراغ'],
    items: [
      ['Travel', 'السفر'],
      ['Concerts', 'الحفلات'],
      ['Football', 'كرة القدم'],
      ['Cinema', 'السينما'],
      ['Days at sea', 'رحلات البحر'],
      ['Fitness', 'اللياقة'],
    ],
  },
];

/** For the sheet that the banners of an order open. */
export const orderIntro = (asked: Asked): Sent<typeof pearlIntro> => ({
  title: say(['Order and earn', 'اطلب واربح'], asked),
  description: say(
    [
      'Collect pearls with every order to reach new tiers and unlock more benefits.',
      'اجمع اللآلئ مع كل طلب لتبلغ مستويات جديدة وتنال مزايا أكثر.',
    ],
    asked,
  ),
  image: pearlPicture(asked.origin, PEARL_TIER_LEVEL.DIAMOND),
  cta: {label: say(['Join the club', 'انضم إلى النادي'], asked)},
  footer_note: say(['A pearl for every riyal that you spend', 'لؤلؤة عن كل ريال تنفقه'], asked),
});

serve(pearlJoinRoutes, loyaltyOnboardingGet, asked => ({
  data: {
    intro: {
      title: say(['Join the Pearls Club', 'انضم إلى نادي اللآلئ'], asked),
      cta: say(['Join', 'انضم'], asked),
      footer_note: null,
      features: FEATURES.map(({motif, ...words}, id) => ({
        id,
        icon: tilePicture(asked, motif),
        ...words,
      })),
    },
    about_you: {
      title: say(['Tell us a little about you', 'عرّفنا بنفسك قليلاً'], asked),
      date_of_birth_message: say(
        ['so we can treat you on your day', 'لنفاجئك بهدية في يومك'],
        asked,
      ),
      alerts: null,
    },
    title: say(['What do you love?', 'ما الذي تحبه؟'], asked),
    subtitle: say(['We pick your rewards to match.', 'سنختار مكافآتك على ذوقك.'], asked),
    sections: SECTIONS.map(({key, title, items}, section) => ({
      key,
      title: say(title, asked),
      items: items.map((item, index) => ({
        id: key === 'leisure' ? item[0].toLowerCase() : 100 * (section + 1) + index,
        name: item[asked.language],
        image: item[2] ? tilePicture(asked, item[2]) : null,
      })),
    })),
  },
}));

serveCustomer(pearlJoinRoutes, loyaltyJoinPost, (asked, context) => {
  const {preferences} = asked.fields;
  if (isRecord(preferences) && Object.keys(preferences).length === 0) {
    const message = say(['Choose at least one interest.', 'اختر اهتماماً واحداً على الأقل.'], asked);
    return context.json({status: 302, message}, 400);
  }
  if (asked.account.pearls) {
    return refuse(context, 400, ['You are a member already.', 'أنت عضو بالفعل.']);
  }
  joinClub(asked);
  return {};
});
