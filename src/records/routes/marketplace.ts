import {listing} from '@/records/common';
import {type MarketplaceRequest, marketSection} from '@/records/marketplace';
import {route, sends} from '@/records/route';
import {list, orElse, record} from '@/records/shape';

/** The sections of the marketplace or of one of its categories, with one page of its products. */
export const marketplaceRoute = route({
  method: 'POST',
  path: 'customer/marketplace',
  body: sends<MarketplaceRequest>(),
  reply: listing('data', {
    data: orElse(record({sections: orElse(list(marketSection), [])}), {sections: []}),
  }),
});
