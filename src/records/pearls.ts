import {PEARL_TIER_LEVEL} from '@/constants/enumerations';

import {list, needed, number, oneOf, type Read, record, text} from './shape';

const {BRONZE, SILVER, GOLD, PLATINUM, DIAMOND} = PEARL_TIER_LEVEL;

/** Where a customer stands in the pearls club. A reply may bring only the fields that changed. */
export const loyalty = record({
  tier_level: oneOf(BRONZE, SILVER, GOLD, PLATINUM, DIAMOND),
  tier_id: number,
  tier_name: text,
  available_pearls: number,
  progress_pearls: number,
  icon: text,
});
export type Loyalty = Read<typeof loyalty>;

export const pearlTier = record({
  id: needed(number),
  level: needed(number),
  name: text,
  image: text,
  ui_config: record({progress_colors: list(text)}),
});
export type PearlTier = Read<typeof pearlTier>;
