import type {Asked} from '@dev-backend/asked';
import {vendorsIn} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {OnBoarding} from '@/records/startup';

import {logoPicture, picture} from './pictures';

const PAGES = {
  page1: [
    '🛵 🧡 🌴',
    'Welcome|Everything in town, in one app',
    'أهلاً بك|كل ما في المدينة في تطبيق واحد',
  ],
  page2: [
    '⏱️ 🛵 🍕',
    'Hot and on time|Most orders arrive within 25 minutes',
    'ساخن وفي الموعد|تصل معظم الطلبات خلال 25 دقيقة',
  ],
  page3: [
    '📍 🏠 🏖️',
    'At home or at the beach|We find you by the point on the map',
    'في المنزل أو على الشاطئ|نجدك من النقطة على الخريطة',
  ],
  page4: ['⭐', '', ''],
  page5: [
    '🎁 🎈 🍰',
    'The first delivery is on us|Code FIRST',
    'التوصيل الأول على حسابنا|الرمز FIRST',
  ],
} as const;

const BRANDS = 16;

/** The welcome pages of the first start. */
export function onBoarding(asked: Asked): OnBoarding {
  const {origin, world} = asked;
  const draw = ([motif, ...texts]: (typeof PAGES)[keyof typeof PAGES]) =>
    picture(origin, 'advert', motif, say(texts, asked));
  return {
    delay: 2,
    images: {
      page1: draw(PAGES.page1),
      page2: draw(PAGES.page2),
      page3: draw(PAGES.page3),
      page4: picture(origin, 'ground', '⭐'),
      page5: draw(PAGES.page5),
    },
    favoriteBrands: Object.values(vendorsIn(world))
      .slice(0, BRANDS)
      .map(({id, name}) => ({
        id,
        vendorIcon: logoPicture(origin, name[0]),
        vendorName: say(name, asked),
      })),
  };
}

/** The brands that customers said they like, by customer; 0 for guests. */
export const likedBrandsIn = recordsOf('likedBrands', (): Record<number, number[]> => ({}));
