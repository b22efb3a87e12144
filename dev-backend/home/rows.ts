import type {Asked} from '@dev-backend/asked';
import {Group, groupOf} from '@dev-backend/listing/filters';
import {type Scene, sceneOf} from '@dev-backend/listing/scene';
import {reelQuery} from '@dev-backend/listing/vendorSections';
import {Program, programTarget} from '@dev-backend/perks/partnerRoutes';
import {menuOf, productRecord} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import {chance} from '@dev-backend/shops/town';
import {bannerPicture, scenePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType, ServiceType} from '@/constants/enumerations';
import {FilterId} from '@/constants/listing';
import {type landingRow, RowKind} from '@/records/homeRows';
import type {Sent} from '@/records/shape';

import {apps, type Offer, picks, restaurants, service, serviceTiles, shop} from './tiles';

type SentRow = Sent<typeof landingRow>;

const openIn = (scene: Scene, group: Group) =>
  groupOf(scene, group)
    .filter(vendor => vendor.is_open)
    .sort((one, other) => chance(one.id, group) - chance(other.id, group));

/** No two of one kind of kitchen. */
const vendorsOf = (scene: Scene, group: Group, count: number) =>
  openIn(scene, group)
    .filter(({kind}, index, all) => all.findIndex(one => one.kind.menu === kind.menu) === index)
    .slice(0, count)
    .map(vendor => ({...vendorRecord(vendor, scene), ref_id: String(vendor.id), favourite: null}));

function banners(scene: Scene) {
  const offers: Offer[] = [
    [
      ['Pizza night', 'ليلة البيتزا'],
      '🍕 🍅 🌿',
      shop(scene, 1001),
      ['Straight from the oven', 'من الفرن مباشرة'],
    ],
    [
      ['Free delivery', 'توصيل مجاني'],
      '🛵 🍔 🥤',
      restaurants(FilterId.FREE_DELIVERY),
      ['From your neighbourhood', 'من مطاعم حيّك'],
    ],
    [
      ['Say it with flowers', 'قلها بالورد'],
      '💐 🌷 🌹',
      {platform_id: PlatformType.FLOWERS},
      ['At the door in an hour', 'عند الباب خلال ساعة'],
    ],
    [
      ['A table at home', 'مائدة فاخرة في بيتك'],
      '🦞 🍽️ ✨',
      {platform_id: PlatformType.PRIME},
      ['The best chefs in town', 'أمهر طهاة المدينة'],
    ],
  ];
  return offers.map(([title, motif, opens, line], index) => ({
    banner_id: 9101 + index,
    banner_name: say(title, scene),
    banner_image: bannerPicture(scene, {shape: 'wide', title, line, motif, seed: 9101 + index}),
    hSize: 343,
    vSize: 177,
    ...opens,
  }));
}

/** One reduced product of each restaurant with offers, and no picture twice. */
function deals(scene: Scene) {
  const motifs = new Set<string>();
  return openIn(scene, Group.OFFERS)
    .slice(0, 14)
    .flatMap(vendor => {
      const product = menuOf(scene.world, vendor).find(
        ({promotion, price, emoji}) => promotion && price > 0 && !motifs.has(emoji),
      );
      if (!product) {
        return [];
      }
      motifs.add(product.emoji);
      return [productRecord(product, vendor, scene)];
    })
    .slice(0, 10);
}

/** The rows of the home screen, one of every kind. Nothing in them depends on who asks. */
export function homeRows(asked: Asked): SentRow[] {
  const scene = sceneOf(asked, PlatformType.RESTAURANT);
  return [
    {id: 1, type: RowKind.APPS, showMoreEnabled: true, items: apps(scene)},
    // It draws nothing, but the app asks for the offer only once this row is in sight.
    {
      id: 17,
      type: RowKind.TREASURE,
      items: [{image: scenePicture(scene, 'cover', '🎁 💎 ✨', 'treasure')}],
    },
    {
      id: 2,
      type: RowKind.ORDER_AGAIN,
      items: [{Header: say(['Order again', 'اطلب مجدداً'], scene), separatorEnabled: false}],
    },
    {id: 3, type: RowKind.BANNERS, items: banners(scene)},
    {
      id: 4,
      type: RowKind.RETRY_PAYMENT,
      title: say(['Your Pro payment has failed', 'تعذّر دفع اشتراكك في برو'], scene),
      description: say(['Pay now to keep your benefits', 'ادفع الآن لتحتفظ بمزاياك'], scene),
      action: 'navigate',
      items: [{navigateTo: 'MOVARO_PRO/PRO_SUBSCRIPTION_DETAILS'}],
    },
    {
      id: 5,
      type: RowKind.TOP_BRANDS,
      title: say(['Top brands', 'أشهر العلامات'], scene),
      pagingEnabled: true,
      Filter_id: Group.BRANDS,
      items: vendorsOf(scene, Group.BRANDS, 16),
    },
    {
      id: 6,
      type: RowKind.DEALS,
      title: say(['Deals of the day', 'عروض اليوم'], scene),
      image: bannerPicture(scene, {
        shape: 'deals',
        title: ['Deals of the day', 'عروض اليوم'],
        line: ['Good food for less', 'طعام لذيذ بسعر أقل'],
        action: null,
        motif: '🏷️ 🍔 🍕',
        // A light ground: the cards write on it in dark ink.
        seed: 9115,
      }),
      showAll: true,
      deals: deals(scene),
    },
    {
      id: 7,
      type: RowKind.REELS,
      title: say(['Worth a watch', 'يستحق المشاهدة'], scene),
      items: [reelQuery(scene)],
    },
    {
      id: 8,
      type: RowKind.SERVICES,
      title: say(['Leave it to us', 'اتركها علينا'], scene),
      items: serviceTiles(scene, 'medium', 9120, [
        [['Send a parcel', 'أرسل طرداً'], '📦 🛵', service(ServiceType.PICK_AND_DROP)],
        [['We buy it for you', 'نشتريه لك'], '🛒 🛍️', service(ServiceType.BUY_AND_DELIVER)],
        [['Washed and ironed', 'غسيل وكيّ'], '🧺 👔', service(ServiceType.HOME_CLEANING)],
      ]),
    },
    {
      id: 9,
      type: RowKind.VENDORS,
      title: say(['Loved in your area', 'المفضّلة في منطقتك'], scene),
      pagingEnabled: true,
      Filter_id: Group.TOP_RATED,
      items: vendorsOf(scene, Group.TOP_RATED, 10),
    },
    {
      id: 10,
      type: RowKind.SERVICE_STRIP,
      items: serviceTiles(scene, 'strip', 9130, [
        [['Free delivery with Pro', 'توصيل مجاني مع برو'], '👑', service(ServiceType.PRO)],
      ]),
    },
    {id: 11, type: RowKind.PLATFORM_GRID, items: [{items: picks(scene)}]},
    {id: 12, type: RowKind.HOTEL_BOOKINGS},
    {
      id: 13,
      type: String(RowKind.TRAVEL_SERVICES) as `${RowKind.TRAVEL_SERVICES}`,
      title: say(['Plan your weekend', 'خطّط لعطلتك'], scene),
      items: serviceTiles(scene, 'medium', 9140, [
        [['A room by the sea', 'غرفة على البحر'], '🏨 🌴', service(ServiceType.HOTELS)],
        [['Fly somewhere new', 'سافر إلى وجهة جديدة'], '✈️ 🧳', service(ServiceType.FLIGHTS)],
        [['On stage tonight', 'على المسرح الليلة'], '🎟️ 🎤', service(ServiceType.EVENTS)],
        [['A day on the water', 'يوم في البحر'], '⛵ 🐬', service(ServiceType.BOATS)],
      ]),
    },
    {
      id: 14,
      type: RowKind.SERVICE_GRID,
      title: say(['Play and save', 'العب ووفّر'], scene),
      items: serviceTiles(scene, 'small', 9150, [
        [['Pearls', 'اللآلئ'], '💎', service(ServiceType.PEARLS)],
        [['Challenge', 'التحدّي'], '🏆', service(ServiceType.CHALLENGE)],
        [['Invite', 'ادعُ صديقاً'], '🎁', {navigateTo: 'Invite'}],
      ]),
    },
    {
      id: 40,
      type: RowKind.TRAVEL_SERVICES,
      title: say(['From our partners', 'من شركائنا'], scene),
      items: serviceTiles(scene, 'medium', 9190, [
        [
          ['Join the film club', 'انضم إلى نادي الأفلام'],
          '🍿 🎬',
          programTarget(scene, Program.CINEMA),
        ],
        [
          ['Join the fitness club', 'انضم إلى نادي اللياقة'],
          '👟 🏅',
          programTarget(scene, Program.FITNESS),
        ],
      ]),
    },
    {
      id: 15,
      type: RowKind.FEATURED_SERVICE,
      items: serviceTiles(scene, 'large', 9155, [
        [['Need a ride?', 'تحتاج مشواراً؟'], '🚕 📍', service(ServiceType.RIDES)],
      ]),
    },
    {
      id: 16,
      type: RowKind.SHORTCUTS,
      items: serviceTiles(scene, 'strip', 9171, [
        [['Your rations, delivered', 'تموينك حتى بابك'], '🌾', service(ServiceType.TAMWEEN)],
      ]),
    },
  ];
}
