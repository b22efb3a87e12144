import type {Words} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';

type Platform = {id: PlatformType; name: Words; emoji: string};

/** The verticals in the order in which the app offers them. */
export const PLATFORMS: readonly Platform[] = [
  {id: PlatformType.RESTAURANT, name: ['Restaurants', 'مطاعم'], emoji: '🍔'},
  {id: PlatformType.GROCERY, name: ['Grocery', 'بقالة'], emoji: '🥬'},
  {id: PlatformType.COFFEE, name: ['Coffee', 'قهوة'], emoji: '☕'},
  {id: PlatformType.MARKET, name: ['Market', 'السوق'], emoji: '🛍️'},
  {id: PlatformType.PHARMACY, name: ['Pharmacy', 'صيدلية'], emoji: '💊'},
  {id: PlatformType.FLOWERS, name: ['Flowers', 'زهور'], emoji: '💐'},
  {id: PlatformType.STARS, name: ['Stars', 'النجوم'], emoji: '⭐'},
  {id: PlatformType.PRIME, name: ['Prime', 'برايم'], emoji: '👑'},
  {id: PlatformType.CHARITY, name: ['Charity', 'أعمال خيرية'], emoji: '🤲'},
];

export function platformName(id: PlatformType, language: 0 | 1): string {
  return PLATFORMS.find(platform => platform.id === id)?.name[language] ?? '';
}
