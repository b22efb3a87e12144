import {type Asked, readNumber} from '@dev-backend/asked';
import {distance, nearestArea} from '@dev-backend/town/areas';
import {favouritesOf} from '@dev-backend/town/favourites';
import {picture, vendorCover, vendorLogo} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import type {Flag, Tag, VendorRef} from '@/records/common';
import type {Vendor} from '@/records/vendor';

import {VERTICALS} from './kinds';
import {deliveryMinutes, type TownVendor} from './town';
import {isTreasureVendor} from './treasure';

export const flag = (value: unknown): Flag => (value ? 1 : 0);

/** Verticals whose vendors are held in baskets side by side. */
const MULTI_BASKET = [1, 2, 3, 4, 5, 7, 112] as const;
const STOCKED = [PlatformType.MARKET, PlatformType.PHARMACY, PlatformType.GROCERY];

const CUISINES = VERTICALS.flatMap(({kinds}) => kinds).filter(
  (kind, index, all) => all.findIndex(({cuisine}) => cuisine[0] === kind.cuisine[0]) === index,
);

/** Everything that vendors can be told apart by, as the listing's filters name it. */
export const cuisineList = (asked: Asked) =>
  CUISINES.map(({cuisine, motif}, index) => ({
    id: index + 1,
    name: say(cuisine, asked),
    image: picture(asked.origin, 'icon', motif.split(' ')[0] ?? motif),
  }));

/** What opens the vendor; products, banners and tiles carry it too. */
export function vendorRef(vendor: TownVendor, asked: Asked): VendorRef {
  const area = nearestArea(vendor);
  return {
    vendor_id: vendor.id,
    platform_id: vendor.platform,
    DesignType: vendor.design,
    infinite_scroll_disabled: vendor.id === 1011,
    vendor_has_filters: vendor.id === 1010,
    enable_info: vendor.design === 2 ? 2 : 0,
    ...(isTreasureVendor(vendor.id) && {treasureId: 1}),
    vendor_params: {vendor_id: vendor.id},
    menu_params: {vendor_id: vendor.id, stamps_vendor: flag(hasStamps(vendor))},
    zone_id: area.id,
    zone_name: say(area.name, asked),
    location_name: say(area.name, asked),
    location: say(area.name, asked),
    cluster: `cluster-${area.id}`,
  };
}

/** What a customer shares of a vendor; "&product_id=" leads on to one of his products. */
export const linkTo = ({id, platform, design}: TownVendor) =>
  `https://movaro.app/?vendor_id=${id}&platform_id=${platform}&DesignType=${design}`;

export const hasStamps = ({platform}: TownVendor) => platform === PlatformType.COFFEE;

function vendorTags({discount, is_pro, platform, id}: TownVendor, asked: Asked): Tag[] {
  const tags: (Tag | false)[] = [
    discount > 0 && {
      type: 'discount',
      text: say([`${discount}% off`, `خصم ${discount}%`], asked),
      bg_color: '#FDE7E9',
      text_color: '#C0182B',
    },
    is_pro && {
      type: 'pro_discount',
      text: say(['Free delivery', 'توصيل مجاني'], asked),
      bg_color: '#EFEAFD',
      text_color: '#3B1F87',
    },
    platform === PlatformType.COFFEE && {
      type: 'stamps',
      text: say(['Collect stamps', 'اجمع الأختام'], asked),
      bg_color: '#F1DFCF',
      text_color: '#5B3413',
    },
    isTreasureVendor(id) && {
      type: 'treasure',
      text: say(['Treasure', 'الكنز'], asked),
      bg_color: '#FFF1DB',
      text_color: '#7A3E06',
    },
  ];
  return tags.filter(tag => tag !== false);
}

export function vendorRecord(vendor: TownVendor, asked: Asked): Vendor {
  const {language, place} = asked;
  const name = say(vendor.name, asked);
  const logo = vendorLogo(asked, vendor);
  const cover = vendorCover(asked, vendor);
  const slogan = say(vendor.kind.cuisine, asked);
  const km = Math.round(distance(vendor, place) * 10) / 10;
  const isCollected = readNumber(asked.fields.takeaway_vendor_id) === vendor.id;
  const eta = deliveryMinutes(vendor, isCollected ? vendor : place);
  const unit = say(['min', eta <= 10 ? 'دقائق' : 'دقيقة'], asked);
  const far = `${km.toFixed(1)} ${say(['km', 'كم'], asked)}`;
  const cuisine = cuisineList(asked).find(one => one.name === slogan);
  return {
    ...vendorRef(vendor, asked),
    id: vendor.id,
    name_english: name,
    name,
    vendor_name: name,
    name_ar: vendor.name[1],
    vendor_name_ar: vendor.name[1],
    vendor_logo: logo,
    restaurant_icon: logo,
    logo,
    vendor_image: logo,
    image: cover,
    vendor_banner: cover,
    slogan_tag_english: slogan,
    description: slogan,
    open: flag(vendor.is_open),
    busy_by_min: String(vendor.busy_by),
    favourite: flag(favouritesOf(asked).vendors.includes(vendor.id)),
    tags: vendorTags(vendor, asked),
    ...(vendor.discount > 0 && {
      discount_percentage: vendor.discount,
      discount_en: `${vendor.discount}%`,
    }),
    rate: vendor.rating,
    rating: vendor.rating,
    eta,
    averageDeliveryTime: eta,
    time_unit: unit,
    averageDeliveryTimeUnit: unit,
    eta_label: `${eta} ${unit}`,
    duration_label: `${eta} ${unit}`,
    delivery_time_min: eta,
    delivery_time_max: eta,
    distance: km,
    distance_label: far,
    distance_text: far,
    vendor_lat: vendor.latitude,
    vendor_lng: vendor.longitude,
    latitude: vendor.latitude,
    longitude: vendor.longitude,
    branch_name: vendor.branch?.area[language] ?? '',
    has_branches: flag(vendor.branch),
    num_branches: vendor.branch?.count ?? 1,
    has_takeaway: flag(vendor.has_takeaway),
    has_stamps: flag(hasStamps(vendor)),
    is_pro_vendor: vendor.is_pro,
    multi_basket: flag(MULTI_BASKET.some(platform => platform === vendor.platform)),
    use_stock_system: flag(STOCKED.includes(vendor.platform)),
    cuisines: cuisine ? [cuisine] : [],
  };
}
