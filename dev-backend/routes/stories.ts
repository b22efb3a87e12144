import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {serve} from '@dev-backend/serve';
import {menuOf, productRecord} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {storiesViewedBy, vendorOfStory} from '@dev-backend/town/storyViews';

import {storiesProducts, storiesView} from '@/records/routes/stories';

export const storyRoutes = new Hono<TownEnv>();

serve(storyRoutes, storiesView, asked => {
  storiesViewedBy(asked).push(readNumber(asked.fields.story_id) ?? 0);
  return {};
});

serve(storyRoutes, storiesProducts, asked => {
  const vendor = vendorsIn(asked.world)[vendorOfStory(readNumber(asked.fields.story_id) ?? 0)];
  const shown = vendor ? menuOf(asked.world, vendor).slice(0, 3) : [];
  return {data: shown.flatMap(product => (vendor ? productRecord(product, vendor, asked) : []))};
});
