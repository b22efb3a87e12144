const BANNER_KEYS = {
  CHALLENGE: 'challenge',
  PEARL: 'pearl',
  STAMPS: 'stamps',
  DRAW: 'draw',
} as const;
export type BannerKey = (typeof BANNER_KEYS)[keyof typeof BANNER_KEYS];

/** The back end also calls the pearls page by the club's name. */
const BY_NAME: Record<string, BannerKey> = {...BANNER_KEYS, DUDIR: BANNER_KEYS.PEARL};

/** The pages that the back end names, then the others in the usual order. */
export function resolveBannerOrder(order: string[] | null): BannerKey[] {
  const named = (order ?? []).flatMap(name => BY_NAME[name.toUpperCase()] ?? []);
  return [...new Set([...named, ...Object.values(BANNER_KEYS)])];
}

export const buildBannerPages = (
  visibility: Partial<Record<BannerKey, boolean>>,
  order: string[] | null,
) => resolveBannerOrder(order).filter(key => visibility[key]);
