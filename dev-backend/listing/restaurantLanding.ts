import {PlatformType, ServiceType} from '@/constants/enumerations';
import {BannerDesign, FilterId, SectionKind} from '@/constants/listing';

import {banners, collections, toGroup, toProduct, toService, toVendor, toVertical} from './banners';
import {cuisineRail, filterPills, filterTiles, sortRow} from './controls';
import {Group} from './filters';
import {cardSection, reels, stories, videos} from './otherSections';
import {categoryTiles, productGrid, productRail, Shelf, vendorCategories} from './productSections';
import type {SectionMaker} from './scene';
import {vendorRow, vendorsWithProducts} from './vendorSections';

/** Holds every kind of section, so that each can be looked at and measured in one place. */
export const RESTAURANT_LANDING: SectionMaker[] = [
  banners(
    BannerDesign.CAROUSEL,
    [
      ['Up to 30% off', 'خصم حتى 30%'],
      '🍔 🍟 🥤',
      toGroup(Group.OFFERS),
      ['All week long', 'طوال الأسبوع'],
    ],
    [
      ['Flowers with dinner?', 'زهور مع العشاء؟'],
      '💐 🌷 🌹',
      toVertical(PlatformType.FLOWERS),
      ['At the door in an hour', 'عند بابك خلال ساعة'],
    ],
    [
      ['Find the treasure', 'اعثر على الكنز'],
      '🎁 💎 ✨',
      toVendor(1006),
      ['Order more, save more', 'اطلب أكثر ووفّر أكثر'],
    ],
  ),
  filterTiles,
  cardSection(
    SectionKind.ORDER_AGAIN,
    ['Order again', 'اطلب مجدداً'],
    ['Your latest orders', 'آخر طلباتك'],
    '🛵',
  ),
  vendorRow(SectionKind.BRANDS, Group.BRANDS, ['Popular brands', 'علامات مشهورة']),
  vendorRow(SectionKind.VENDORS_HORIZONTAL, Group.TOP_RATED, ['Top rated', 'الأعلى تقييماً']),
  banners(
    BannerDesign.STRIP,
    [['Free delivery today', 'توصيل مجاني اليوم'], '🛵', toGroup(FilterId.FREE_DELIVERY)],
    [['A weekend by the sea', 'عطلة على البحر'], '🏖️', toService(ServiceType.HOTELS)],
    [['We fetch it for you', 'نحضره لك'], '📦', toService(ServiceType.PICK_AND_DROP)],
  ),
  productRail(Shelf.POPULAR, ['Most ordered', 'الأكثر طلباً']),
  banners(
    BannerDesign.GRID,
    [['Offers', 'العروض'], '🏷️', toGroup(Group.OFFERS)],
    [['Quick bites', 'وجبات سريعة'], '🌯', toGroup(Group.FAST)],
    [['Top rated', 'الأعلى تقييماً'], '🏆', toGroup(Group.TOP_RATED)],
    [['New in town', 'جديد في المدينة'], '🍱', toGroup(Group.NEW)],
    [['Round the corner', 'على مقربة منك'], '🥐', toGroup(Group.NEARBY)],
  ),
  productRail(Shelf.DEALS, ['Deals of the day', 'عروض اليوم'], {compact: '🔥'}),
  collections(
    [Group.BUDGET, ['Lunch for one', 'غداء لشخص واحد'], '🥗 🥙'],
    [Group.FAST, ['In a hurry', 'على عجل'], '🍕 ⚡'],
    [Group.TOP_RATED, ['Best in town', 'الأفضل في المدينة'], '🍣 🏆'],
    [Group.NEW, ['Just opened', 'افتتح حديثاً'], '🌮 🎉'],
  ),
  vendorsWithProducts(['In the spotlight', 'تحت الأضواء'], {
    motif: '🍢 🔥 🍖',
    line: ['Our pick of the week', 'اختيارنا لهذا الأسبوع'],
    seed: 3,
  }),
  vendorRow(SectionKind.BRANDS_SQUARE, Group.OFFERS, ['Brands with offers', 'علامات لديها عروض']),
  banners(
    BannerDesign.ROW,
    [['A menu of its own', 'قائمة لا مثيل لها'], '🥞 🍳 🥑', toVendor(1009)],
    [
      ['Cook it yourself', 'اطبخها بنفسك'],
      '🥬 🍅 🥛',
      toVertical(PlatformType.GROCERY, 'PlatformDetailsGrocery'),
    ],
    [['Coffee after?', 'قهوة بعد الطعام؟'], '☕ 🍪', toVertical(PlatformType.COFFEE)],
  ),
  categoryTiles,
  cardSection(
    SectionKind.CHALLENGE,
    ['Your challenge', 'تحدّيك'],
    ['Order and win', 'اطلب واربح'],
    '🏆',
  ),
  reels,
  productRail(Shelf.NEW, ['New on the menu', 'جديد في القائمة'], {backdrop: '🍜 🥟 🥢'}),
  vendorRow(SectionKind.BRANDS_COMPACT, Group.FAST, ['Quick to your door', 'سريعاً إلى بابك']),
  banners(
    BannerDesign.SQUARES,
    [['Pasta of the day', 'باستا اليوم'], '🍝 🍅 🌿', toProduct(1001002)],
    [['Lasagne for less', 'لازانيا بسعر أقل'], '🥘 🧀', toProduct(1001003)],
    [['The house classics', 'أطباق البيت الشهيرة'], '🍕 🍅 🌿', toVendor(1001)],
    [['Something sweet', 'شيء حلو'], '🍰 🍓 🍫', toVendor(1013)],
  ),
  vendorCategories(['Straight to the dish', 'مباشرة إلى الطبق']),
  stories,
  vendorRow(SectionKind.STARS_PAGER, Group.NEW, ['Rising stars', 'نجوم صاعدة']),
  videos,
  vendorRow(SectionKind.STARS_GRID, Group.PRO, ['Loved by members', 'يفضّلها الأعضاء']),
  banners(BannerDesign.SHOPPING_LIST, [
    ['Write a list, we shop', 'اكتب قائمتك ونتسوّق لك'],
    '📝 🧺',
    toVendor(5001),
  ]),
  productGrid(Shelf.SMALL_PRICES, 4),
  vendorRow(SectionKind.BRANDS_VERTICAL, Group.BUDGET, ['For small orders', 'للطلبات الصغيرة']),
  cardSection(
    SectionKind.COFFEE_MAP,
    ['Coffee around you', 'قهوة من حولك'],
    ['See the cafés on the map', 'شاهد المقاهي على الخريطة'],
    '☕ 📍',
  ),
  banners(
    BannerDesign.PILLS,
    [['Top rated', 'الأعلى تقييماً'], '🏆', toGroup(Group.TOP_RATED)],
    [['Free delivery', 'توصيل مجاني'], '🛵', toGroup(FilterId.FREE_DELIVERY)],
    [['Pharmacies', 'الصيدليات'], '💊', toVertical(PlatformType.PHARMACY)],
    [['Flowers', 'الزهور'], '💐', toVertical(PlatformType.FLOWERS)],
  ),
  filterPills,
  cuisineRail,
  sortRow,
];
