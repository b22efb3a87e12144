import type {Words} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {BannerDesign, FilterId, SectionKind} from '@/constants/listing';

import {banners, collections, toGroup, toVendor} from './banners';
import {cuisineRail, filterPills, filterTiles, sortRow} from './controls';
import {Group} from './filters';
import {cardSection, stampsOnboarding, stories, videos} from './otherSections';
import {categoryTiles, productGrid, productRail, Shelf, vendorCategories} from './productSections';
import {RESTAURANT_LANDING} from './restaurantLanding';
import type {Scene, SectionMaker} from './scene';
import {vendorRow, vendorsWithProducts} from './vendorSections';

export type Landing = {
  /** What stands above the main list of vendors. */
  above: SectionMaker[];
  /** Pages of products follow the vendors. */
  hasProductPages?: true;
  /** Its sections bring their own `uniqueKey`. */
  hasOwnKeys?: true;
  announcement?: [title: Words, body: Words];
};

const bestSellers = productRail(Shelf.POPULAR, ['Best sellers', 'الأكثر مبيعاً']);
const deals = productRail(Shelf.DEALS, ['On offer', 'عليها عروض'], {compact: '🏷️'});

/** A banner that names the prime vertical would open its list, whichever vendor it names besides. */
const toTable = (id: number) => (scene: Scene) => ({
  ...toVendor(id)(scene),
  platform_id: undefined,
});

export const LANDINGS: Record<PlatformType, Landing> = {
  [PlatformType.RESTAURANT]: {above: RESTAURANT_LANDING},
  [PlatformType.GROCERY]: {
    above: [
      vendorRow(SectionKind.BRANDS_SQUARE, Group.BRANDS, ['Your supermarkets', 'متاجرك']),
      banners(
        BannerDesign.CAROUSEL,
        [['Picked this morning', 'قُطف هذا الصباح'], '🥬 🍅 🥕', toVendor(5001)],
        [['The weekly shop', 'تسوّق الأسبوع'], '🧺 🥛 🍞', toVendor(5002)],
      ),
      categoryTiles,
      banners(BannerDesign.SHOPPING_LIST, [
        ['Write a list, we shop', 'اكتب قائمتك ونتسوّق لك'],
        '📝 🧺',
        toVendor(5001),
      ]),
      deals,
      vendorsWithProducts(['From the shelves', 'من الرفوف']),
      sortRow,
    ],
    hasProductPages: true,
  },
  [PlatformType.MARKET]: {
    above: [
      banners(
        BannerDesign.ROW,
        [['Sound and screens', 'صوت وشاشات'], '🎧 📱 🎮', toVendor(2006)],
        [['Play all day', 'العب طوال اليوم'], '🧸 🧩 🪁', toVendor(2002)],
        [['Top rated shops', 'أفضل المتاجر'], '🛍️ ⭐', toGroup(Group.TOP_RATED)],
      ),
      categoryTiles,
      bestSellers,
      vendorRow(SectionKind.BRANDS, Group.BRANDS, ['Shops you know', 'متاجر تعرفها']),
      productRail(Shelf.NEW, ['Just arrived', 'وصل حديثاً'], {backdrop: '🎁 👟 💄'}),
      vendorsWithProducts(['From the shelves', 'من الرفوف']),
      cuisineRail,
      sortRow,
    ],
    hasProductPages: true,
  },
  [PlatformType.FLOWERS]: {
    above: [
      banners(
        BannerDesign.CAROUSEL,
        [['Say it with roses', 'قلها بالورود'], '🌹 💐 🎀', toVendor(3001)],
        [['Delivered free', 'توصيل مجاني'], '🌷 🌻 🌸', toGroup(FilterId.FREE_DELIVERY)],
      ),
      vendorCategories(['For every occasion', 'لكل مناسبة']),
      bestSellers,
      collections(
        [Group.TOP_RATED, ['Master florists', 'أمهر المنسّقين'], '💐 🏆'],
        [Group.BUDGET, ['A small gesture', 'لفتة صغيرة'], '🌷 💌'],
        [Group.FAST, ['Last minute', 'في آخر لحظة'], '🌹 ⚡'],
      ),
      filterPills,
      sortRow,
    ],
    hasOwnKeys: true,
  },
  [PlatformType.PHARMACY]: {
    above: [
      banners(BannerDesign.STRIP, [
        ['Care at your door', 'العناية عند بابك'],
        '💊',
        toVendor(4001),
      ]),
      categoryTiles,
      productRail(Shelf.POPULAR, ['Everyday essentials', 'أساسيات كل يوم']),
      deals,
      filterTiles,
      sortRow,
    ],
    announcement: [
      ['Prescriptions', 'الوصفات الطبية'],
      [
        'For prescription medicines, please have your prescription ready at the door.',
        'للأدوية التي تُصرف بوصفة، يرجى تجهيز الوصفة عند الاستلام.',
      ],
    ],
  },
  [PlatformType.STARS]: {
    above: [
      stories,
      banners(
        BannerDesign.CAROUSEL,
        [['Made at home', 'صُنع في البيت'], '🧁 🍯 🫙', toVendor(7001)],
        [['Fresh from the oven', 'طازج من الفرن'], '🍪 🥧', toVendor(7002)],
      ),
      vendorRow(SectionKind.STARS_PAGER, Group.BRANDS, ['Stars of the week', 'نجوم الأسبوع']),
      videos,
      vendorRow(SectionKind.STARS_GRID, Group.NEW, ['New faces', 'وجوه جديدة']),
      bestSellers,
    ],
  },
  [PlatformType.CHARITY]: {
    above: [
      banners(BannerDesign.CAROUSEL, [
        ['Give a warm meal', 'تبرّع بوجبة دافئة'],
        '🤲 🍲 💧',
        toVendor(9401),
      ]),
      productGrid(Shelf.POPULAR, 4),
    ],
  },
  [PlatformType.PRIME]: {
    above: [
      banners(
        BannerDesign.CAROUSEL,
        [["The chef's table", 'مائدة الشيف'], '🍽️ 🦞 🕯️', toTable(11101)],
        [['An evening to remember', 'أمسية لا تُنسى'], '🥩 🍄 🕯️', toTable(11102)],
      ),
      cuisineRail,
    ],
  },
  [PlatformType.COFFEE]: {
    above: [
      stampsOnboarding,
      cardSection(
        SectionKind.COFFEE_MAP,
        ['Coffee around you', 'قهوة من حولك'],
        ['See the cafés on the map', 'شاهد المقاهي على الخريطة'],
        '☕ 📍',
      ),
      filterPills,
      sortRow,
    ],
  },
};
