import type {Asked} from '@dev-backend/asked';
import {firstVendorId, type TownVendor, vendorsIn} from '@dev-backend/shops/town';
import {AREAS, FAR_AREA, nearestArea} from '@dev-backend/town/areas';
import {recordsOf, type World} from '@dev-backend/world';

import {PlatformType} from '@/constants/enumerations';
import type {section} from '@/records/listing';
import type {Sent} from '@/records/shape';

export type SentSection = Sent<typeof section>;

/** One request for the listing of one vertical. */
export type Scene = Asked & {
  platform: PlatformType;
  /** All vendors of the vertical, and those of them who deliver to the place. */
  everyone: TownVendor[];
  vendors: TownVendor[];
};

/** Makes one section of a landing. One without entries is not sent. */
export type SectionMaker = (scene: Scene) => SentSection;

/** `{"listing": {"restaurants": 300}}` lets the restaurants open branches until there are that many. */
const listingIn = recordsOf('listing', () => ({restaurants: 0}));

function openBranches(world: World) {
  const town = vendorsIn(world);
  const founders = Object.values(town).filter(one => one.platform === PlatformType.RESTAURANT);
  for (let count = founders.length; count < listingIn(world).restaurants; count++) {
    const founder = founders[count % founders.length];
    const area = AREAS[count % (FAR_AREA - 1)];
    const id = firstVendorId(PlatformType.RESTAURANT) + count + 1;
    if (founder && area) {
      const name = [
        `${founder.name[0]} ${area.name[0]}`,
        `${founder.name[1]} ${area.name[1]}`,
      ] as const;
      const {latitude, longitude} = area;
      town[id] = {...founder, id, name, latitude, longitude, delivers_here: true};
    }
  }
}

export function sceneOf(asked: Asked, platform: PlatformType): Scene {
  openBranches(asked.world);
  const everyone = Object.values(vendorsIn(asked.world)).filter(one => one.platform === platform);
  const isServed = nearestArea(asked.place).id !== FAR_AREA;
  return {
    ...asked,
    platform,
    everyone,
    vendors: everyone.filter(one => isServed && one.delivers_here),
  };
}
