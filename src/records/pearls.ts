import type {PEARL_TIER_LEVEL} from '@/constants/enumerations';

/** Where a customer stands in the pearls club. */
export type Loyalty = {
  tier_level: PEARL_TIER_LEVEL;
  tier_id: number;
  tier_name: string;
  available_pearls: number;
  progress_pearls: number;
  icon: string;
};
