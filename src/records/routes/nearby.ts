import {listing, type Point, shownText} from '@/records/common';
import {route, sends} from '@/records/route';
import {
  boolean,
  either,
  type Id,
  id,
  list,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from '@/records/shape';
import {vendor} from '@/records/vendor';

export type MapBox = {northEast: Point; southWest: Point};

const mapFilter = record({
  id: needed(either(number, id)),
  label: shownText,
  icon: text,
  prefixIconEnabled: boolean,
});
export type MapFilter = Read<typeof mapFilter>;

const path = 'customer/vendors/nearby';
const vendors = orElse(list(vendor), []);

export const nearbyVendors = route({
  method: 'POST',
  path,
  body: sends<MapBox & Partial<Point> & {filter_ids: Id[]; is_stamp?: boolean}>(),
  reply: listing('data', {
    data: orElse(record({vendors, filters: orElse(list(mapFilter), [])}), {
      vendors: [],
      filters: [],
    }),
  }),
});

/** The branches of one brand, the nearest to the point first. */
export const brandBranches = route({
  method: 'POST',
  path,
  body: sends<Point & {vendor_id: number; is_stamp: true}>(),
  reply: listing('data', {data: orElse(record({vendors}), {vendors: []})}),
});
