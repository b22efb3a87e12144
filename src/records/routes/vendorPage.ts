import {type Params, unread} from '@/records/common';
import {payLaterWidget} from '@/records/productDetails';
import {route, sends} from '@/records/route';
import {flag, type Id, list, needed, orElse, record} from '@/records/shape';
import {vendorDetails} from '@/records/vendor';
import {vendorSection} from '@/records/vendorLanding';
import {bottomDetails, promoLabel, stampCard, treasureLevel} from '@/records/vendorPage';

export type VendorDetailParams = {
  vendor_id: number;
  platform_id?: number;
  /** Without it the reply has no treasure levels. */
  treasure_id?: Id | null;
  takeaway_vendor_id?: number | null;
  cpc_id?: number | string | null;
  is_odz?: boolean;
  is_from_deep_link?: boolean;
  is_reorder?: boolean;
  isMovaroAI?: boolean;
  search_term?: string;
  latitude?: number | null;
  longitude?: number | null;
  location_id?: number | null;
  has_custom_list?: boolean;
  has_top_selling?: boolean;
  has_top_savers?: boolean;
  has_last_order?: boolean;
  start?: number;
  end?: number;
  language_id?: number;
  country_code?: Id;
  currency_code?: string;
};

export const vendorsDetail = route({
  method: 'POST',
  path: 'customer/vendors/detail',
  body: sends<VendorDetailParams>(),
  reply: record({
    data: needed(
      record({
        vendorDetails: needed(vendorDetails),
        /** Goes back with the menu requests as it came. */
        menu_params: record({stamps_vendor: flag}),
        treasure: record({discountLevels: list(treasureLevel)}),
        promoLabels: orElse(list(promoLabel), []),
        pay_later_widget: payLaterWidget,
        stamps: stampCard,
        bottomDetails: orElse(bottomDetails, {}),
      }),
    ),
  }),
});

/** The vendor's `vendor_params` are laid over the query. */
export const vendorLanding = route({
  method: 'GET',
  path: 'public/vendor/landing',
  body: sends<{vendor_id: number} & Params>(),
  reply: record({data: needed(record({sections: orElse(list(vendorSection), [])}))}),
  isForEverybody: true,
});

/** Only counts that a vendor was shared. */
export const vendorShare = route({
  method: 'POST',
  path: 'customer/shares/vendor',
  body: sends<{vendor_id: number; language_id: number}>(),
  reply: unread,
});
