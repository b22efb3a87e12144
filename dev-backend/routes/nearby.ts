import {Hono} from 'hono';

import type {Asked, TownEnv} from '@dev-backend/asked';
import {serve} from '@dev-backend/serve';
import {hasStamps, vendorRecord} from '@dev-backend/shops/records';
import {type TownVendor, vendorsIn} from '@dev-backend/shops/town';
import {distance} from '@dev-backend/town/areas';
import {picture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {type Point, point} from '@/records/common';
import {type MapBox, nearbyVendors} from '@/records/routes/nearby';
import {boolean, list, number, orElse, record} from '@/records/shape';

export const nearbyRoutes = new Hono<TownEnv>();

const MOST_PINS = 100;

const request = record({
  northEast: point,
  southWest: point,
  filter_ids: orElse(list(number), []),
  is_stamp: boolean,
  vendor_id: number,
});

type Filter = {
  id: number;
  label: Words;
  motif?: string;
  holds: (vendor: TownVendor) => boolean;
};

const FILTERS: Filter[] = [
  {id: 1, label: ['Open now', 'مفتوح الآن'], holds: ({is_open}) => is_open},
  {id: 2, label: ['Offers', 'العروض'], motif: '🎁', holds: ({discount}) => discount > 0},
  {id: 3, label: ['Top rated', 'الأعلى تقييماً'], motif: '⭐', holds: ({rating}) => rating >= 4.5},
  {id: 4, label: ['Ready fast', 'جاهز بسرعة'], holds: ({preparation}) => preparation <= 15},
];

const nearestFirst = (vendors: TownVendor[], to: Point) =>
  vendors.toSorted((one, other) => distance(one, to) - distance(other, to));

const isInside = ({latitude, longitude}: Point, {northEast, southWest}: MapBox) =>
  latitude >= southWest.latitude &&
  latitude <= northEast.latitude &&
  longitude >= southWest.longitude &&
  longitude <= northEast.longitude;

const middleOf = ({northEast, southWest}: MapBox): Point => ({
  latitude: (northEast.latitude + southWest.latitude) / 2,
  longitude: (northEast.longitude + southWest.longitude) / 2,
});

const isCollectable = ({has_takeaway, platform}: TownVendor) =>
  has_takeaway && platform !== PlatformType.CHARITY;

function vendorsFor(asked: Asked): TownVendor[] {
  const town = vendorsIn(asked.world);
  const {northEast, southWest, filter_ids, is_stamp, vendor_id} = request.read(asked.fields) ?? {};
  if (vendor_id) {
    const brand = town[vendor_id]?.branch?.brand;
    const branches = Object.values(town).filter(
      ({id, branch}) => id === vendor_id || (branch && branch.brand === brand),
    );
    return nearestFirst(branches, asked.place);
  }
  if (!northEast || !southWest) {
    return [];
  }
  const filters = FILTERS.filter(({id}) => filter_ids?.includes(id));
  const found = Object.values(town)
    .filter(is_stamp ? hasStamps : isCollectable)
    .filter(vendor => isInside(vendor, {northEast, southWest}))
    .filter(vendor => filters.every(({holds}) => holds(vendor)));
  const from = is_stamp ? asked.place : middleOf({northEast, southWest});
  return nearestFirst(found, from).slice(0, MOST_PINS);
}

// With a `vendor_id` this is `brandBranches`, which has the same path.
serve(nearbyRoutes, nearbyVendors, asked => ({
  data: {
    vendors: vendorsFor(asked).map(vendor => ({
      ...vendorRecord(vendor, asked),
      // Among a brand's branches each stands for itself.
      ...('vendor_id' in asked.fields && {has_branches: false}),
      // The operator's older vendors have their position as text.
      ...(vendor.id % 5 === 0 && {
        vendor_lat: String(vendor.latitude),
        vendor_lng: String(vendor.longitude),
      }),
    })),
    filters: FILTERS.map(({id, label, motif}) => ({
      id,
      label: say(label, asked),
      icon: motif ? picture(asked.origin, 'icon', motif) : null,
      prefixIconEnabled: Boolean(motif),
    })),
  },
}));
