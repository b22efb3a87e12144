import {PlatformType} from './enumerations';

/** The name in the start-up `empty_placeholders` for a vertical in which nothing was found. */
export const NOTHING_FOUND_IN: Partial<Record<number, string>> = {
  [PlatformType.RESTAURANT]: 'search_restaurants',
  [PlatformType.MARKET]: 'search_market',
  [PlatformType.FLOWERS]: 'search_flowers',
  [PlatformType.PHARMACY]: 'search_pharmacy',
  [PlatformType.GROCERY]: 'search_grocery',
  [PlatformType.STARS]: 'search_stars',
};
