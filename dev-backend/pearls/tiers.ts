import {PEARL_TIER_LEVEL} from '@/constants/enumerations';

const {BRONZE, SILVER, GOLD, PLATINUM, DIAMOND} = PEARL_TIER_LEVEL;

/** The app's price badges count with it too. */
export const RIYALS_PER_PEARL = 1;

export const LEVELS = [BRONZE, SILVER, GOLD, PLATINUM, DIAMOND];

/** The collected pearls with which a tier begins and ends, and those that keep a member on it. */
export const TIER_BOUNDS = {
  [BRONZE]: {from: 0, to: 500, retain: 0},
  [SILVER]: {from: 500, to: 2000, retain: 1250},
  [GOLD]: {from: 2000, to: 5000, retain: 3500},
  [PLATINUM]: {from: 5000, to: 15_000, retain: 10_000},
  [DIAMOND]: {from: 15_000, to: 35_000, retain: 25_000},
};

/** "2 500", as the app writes pearls in English; in Arabic it leaves no gaps. */
export const spaced = (pearls: number) => pearls.toLocaleString('en-US').replaceAll(',', ' ');

export const levelFor = (collected: number) =>
  LEVELS.findLast(level => collected >= TIER_BOUNDS[level].from) ?? BRONZE;
