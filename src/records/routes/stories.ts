import {unread, type Params} from '@/records/common';
import {product} from '@/records/product';
import {route, sends} from '@/records/route';
import {type Id, list, record} from '@/records/shape';

export const storiesView = route({
  method: 'POST',
  path: 'customer/stories/view',
  body: sends<{story_id: Id; AppVersion: string; device_type: string; device_id: string}>(),
  reply: unread,
});

export const storiesProducts = route({
  method: 'POST',
  path: 'customer/stories/products',
  body: sends<Params>(),
  reply: record({data: list(product)}),
});
