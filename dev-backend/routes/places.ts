import {Hono} from 'hono';

import {readPoint, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {cellOf, isInCountry, nearestArea} from '@dev-backend/town/areas';
import {dialCodes} from '@dev-backend/town/countries';
import {say} from '@dev-backend/words';

import {
  countryCodes,
  locationNearest,
  locationResolve,
  popupDetails,
} from '@/records/routes/places';

export const placeRoutes = new Hono<TownEnv>();

const NO_POINT = ['Choose a place on the map first.', 'اختر مكاناً على الخريطة أولاً.'] as const;

serve(placeRoutes, countryCodes, ({language}) => dialCodes(language));

serve(placeRoutes, locationNearest, (asked, context) => {
  const point = readPoint(asked.fields);
  if (!point) {
    return refuse(context, 400, NO_POINT);
  }
  const area = nearestArea(point);
  return {location: {id: area.id, location: say(area.name, asked)}};
});

serve(placeRoutes, locationResolve, ({fields}, context) => {
  const point = readPoint(fields);
  if (!point) {
    return refuse(context, 400, NO_POINT);
  }
  const area = isInCountry(point) ? nearestArea(point) : null;
  const id = area?.id ?? null;
  return {data: {cell_id: area && cellOf(area), location_id: id, zone_id: id}};
});

serve(placeRoutes, popupDetails, () => ({}));
