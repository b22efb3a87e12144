import {Hono} from 'hono';

import {type Asked, readNumber, type TownEnv} from '@dev-backend/asked';
import {type ClipName, CLIPS} from '@dev-backend/clips/clips';
import {serve, serveCustomer} from '@dev-backend/serve';
import {menuOf, productRecord} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';
import {favouritesOf} from '@dev-backend/town/favourites';
import {clip} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {reel} from '@/records/reels';
import {favouriteReels, publicReels} from '@/records/routes/reels';
import type {Sent} from '@/records/shape';

export const reelRoutes = new Hono<TownEnv>();

/** The clip, the trade that it shows, and the caption of each of its reels. */
const THEMES: [ClipName, trade: string, ...Words[]][] = [
  [
    'burger',
    'burgers',
    ['Stacked high', 'طبقات لا تُقاوم'],
    ['Hear the crunch', 'قرمشة تُسمع'],
    ['Shake it up', 'مخفوق بارد'],
    ['Off the grill', 'من على الفحم'],
    ['Golden rings', 'حلقات ذهبية'],
  ],
  [
    'pizza',
    'pizza',
    ['Out of the oven', 'من الفرن'],
    ['Basil on top', 'بالريحان'],
    ['Pasta night', 'ليلة الباستا'],
    ['Extra cheese', 'جبن إضافي'],
    ['Thin crust', 'عجينة رقيقة'],
  ],
  [
    'sushi',
    'sushi',
    ['Rolled to order', 'يُلفّ عند الطلب'],
    ['A warm bowl', 'طبق دافئ'],
    ['Made to share', 'للمشاركة'],
    ['Salmon day', 'يوم السلمون'],
    ['Slow broth', 'مرق على مهل'],
  ],
  [
    'coffee',
    'coffee',
    ['First cup', 'أول فنجان'],
    ['Over ice', 'مع الثلج'],
    ['Baked at dawn', 'خُبز فجراً'],
    ['Fresh roast', 'تحميص طازج'],
    ['Cool down', 'انتعاش'],
  ],
  [
    'sweets',
    'sweets',
    ['One more slice', 'قطعة أخرى'],
    ['Sweet and crisp', 'حلو ومقرمش'],
    ['All cocoa', 'كلها كاكاو'],
    ['Cherry on top', 'تعلوها كرزة'],
    ['Tea time', 'مع الشاي'],
  ],
  [
    'flowers',
    'flowers',
    ['Just because', 'بلا مناسبة'],
    ['Sunny day', 'يوم مشمس'],
    ['Tulip time', 'موسم التوليب'],
    ['Tied by hand', 'نُسّقت باليد'],
    ['Cut today', 'قُطفت اليوم'],
  ],
];
/** The shot with which each reel of a theme begins, and the second. Only a browser starts there. */
const OPENINGS = [
  [0, 0.6],
  [1, 2.6],
  [2, 4.6],
  [0, 1.3],
  [1, 3.3],
] as const;

// Reels that always show one thing.
const WITH_FIRST_PRODUCT = 4;
const WITHOUT_PRODUCT = 25;
const WITHOUT_VENDOR = 30;

/** What a drawing shows, without its colours. */
const thingOf = (motif = '') => motif.split(/[. ]/)[0];

function reelsOf(asked: Asked) {
  const {world, language} = asked;
  const town = Object.values(vendorsIn(world)).filter(one => one.is_open && one.delivers_here);
  return THEMES.flatMap(([name, trade, ...captions], theme) => {
    const vendors = town.filter(({kind}) => kind.trade === trade);
    const shots = CLIPS.find(one => one.name === name)?.shots.split(' ') ?? [];
    return OPENINGS.flatMap(([shot, second], turn): Sent<typeof reel> | [] => {
      const id = theme * OPENINGS.length + turn + 1;
      const vendor = vendors[id === WITH_FIRST_PRODUCT ? 0 : turn % vendors.length];
      const menu = vendor ? menuOf(world, vendor) : [];
      const product = menu.find(({emoji}) => thingOf(emoji) === thingOf(shots[shot])) ?? menu[0];
      if (!vendor || !product) {
        return [];
      }
      const title = captions[turn]?.[language];
      const video = `${clip(asked, name).source}#t=${second}`;
      const seller = vendorRecord(vendor, asked);
      const awkward = turn === 2 && {eta_label: null, rating: String(vendor.rating)};
      return {
        reel_id: id,
        title,
        preview: video,
        full: video,
        share_reel_message: id === WITHOUT_PRODUCT ? null : `${title} · ${seller.name}`,
        products: id === WITHOUT_PRODUCT ? null : [productRecord(product, vendor, asked, seller)],
        vendor: id === WITHOUT_VENDOR ? null : {...seller, ...awkward},
      };
    });
  });
}

serve(reelRoutes, publicReels, asked => ({
  data: {
    reels: reelsOf(asked),
    feed_title: say(['Worth a watch', 'يستحق المشاهدة'], asked),
    feed_id: readNumber(asked.fields.platform_id) ?? 1,
    max_reels_horizontal: 8,
    has_more: true,
  },
}));

serveCustomer(reelRoutes, favouriteReels, asked => ({
  data: {products: favouritesOf(asked).products.map(product_id => ({product_id}))},
}));
