import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {serve} from '@dev-backend/serve';
import {picture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {PAGE_LENGTH} from '@/constants/listing';
import {vendorsListRoute} from '@/records/routes/listing';
import {list, needed, number, orElse, record} from '@/records/shape';

import {cuisineRail, filterPills, filterTiles, sortRow} from './controls';
import {type Choice, chosenVendors, isFirstOfBrand} from './filters';
import {type Landing, LANDINGS} from './landings';
import {isShelf, productPages, wholeShelf} from './productSections';
import {type Scene, sceneOf, type SentSection} from './scene';
import {mainList} from './vendorSections';

export const listingRoutes = new Hono<TownEnv>();

const request = record({
  platform_id: orElse(number, PlatformType.RESTAURANT),
  start: orElse(number, 0),
  end: orElse(number, PAGE_LENGTH),
  cuisines: orElse(list(number), []),
  filter_id: orElse(list(number), []),
  filter_by: orElse(list(record({id: needed(number), item_id: number})), []),
});

/** They stay above a filtered list, so that the choice can be taken back. */
const CONTROLS = [filterTiles, filterPills, cuisineRail, sortRow];

type Wish = Choice & {start: number; end: number};

function sectionsFor(scene: Scene, landing: Landing, wish: Wish): SentSection[] {
  const {start, end, filter_id, filter_by, cuisines} = wish;
  const length = scene.platform === PlatformType.PRIME ? end - start : end;
  const shelf = filter_id.find(isShelf);
  if (shelf) {
    return [wholeShelf(scene, shelf, start)];
  }
  const isFiltered = filter_id.length + filter_by.length + cuisines.length > 0;
  const isLanding = start === 0 && !isFiltered;
  const above = landing.above.filter(make => isLanding || (start === 0 && CONTROLS.includes(make)));
  return [
    // Where nobody delivers, only the way to the vendors beyond the area is offered.
    ...above
      .filter(make => scene.vendors.length > 0 || make === filterTiles)
      .map(make => make(scene))
      .filter(({items}) => items?.length),
    mainList(scene, chosenVendors(scene, wish).filter(isFirstOfBrand), {start, length, isLanding}),
    ...(landing.hasProductPages && !isFiltered ? [productPages(scene, start)] : []),
  ];
}

serve(listingRoutes, vendorsListRoute, asked => {
  const wish = request.read(asked.fields);
  // Only the stars ship abroad.
  const platform = asked.market === 1 ? wish?.platform_id : PlatformType.STARS;
  const landing: Landing | undefined = LANDINGS[platform as PlatformType];
  if (!wish || !platform || !landing) {
    return {data: {app_categories: []}};
  }
  const scene = sceneOf(asked, platform);
  const {announcement} = landing;
  return {
    data: {
      app_categories: sectionsFor(scene, landing, wish).map(section =>
        landing.hasOwnKeys ? {...section, uniqueKey: `own-${section.category_slug}`} : section,
      ),
      app_annoucement: announcement
        ? {title: say(announcement[0], scene), body: say(announcement[1], scene)}
        : null,
      login_modal: asked.account
        ? null
        : {
            image: picture(asked.origin, 'icon', '🎁'),
            title: say(['A treasure is waiting', 'كنز بانتظارك'], scene),
            description: say(
              ['Sign in to claim these deals.', 'سجّل الدخول للحصول على هذه العروض.'],
              scene,
            ),
          },
    },
  };
});
