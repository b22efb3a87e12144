import {listing, type ListingRequest} from '@/records/listing';
import {route, sends} from '@/records/route';
import {orElse, record} from '@/records/shape';

/** Every landing, filtered reload, further page and see-all list. */
export const vendorsListRoute = route({
  method: 'POST',
  path: 'customer/v4/vendors/list',
  body: sends<ListingRequest>(),
  reply: record({data: orElse(listing, {app_categories: []})}),
});
