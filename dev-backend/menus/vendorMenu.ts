import {readMenu, type WareGroup} from './readMenu';

type Shop = {turn: number; kind: {menu: string}};

const PRICE_LEVELS = [1, 1, 1.1, 0.9, 1.2, 0.95, 1.05];
const SHOWN_ON_COVER = 5;

const rotated = <T>(list: T[], by: number) =>
  list.map((one, index) => list[(index + by) % list.length] ?? one);

/**
 * Shops of one kind sell the same wares, but each leads with others and asks its own prices. The
 * first two of a kind keep the menu as it is written, so that tests can name a ware by its place.
 */
export function vendorMenu({turn, kind}: Shop): WareGroup[] {
  const groups = readMenu(kind.menu);
  if (turn < 2) {
    return groups;
  }
  const level = PRICE_LEVELS[turn % PRICE_LEVELS.length] ?? 1;
  return groups.map(({name, wares}) => ({
    name,
    wares: rotated(wares, turn).map(ware => ({
      ...ware,
      price: Math.round(ware.price * level * 2) / 2,
    })),
  }));
}

const MOTIFS = new Map<string, string[]>();

/** The motif of a shop's cover: wares from the top of its menu, led by another for each shop. */
export function showcaseOf({turn, kind: {menu}}: Shop, view: number): string {
  const motifs =
    MOTIFS.get(menu) ??
    readMenu(menu)
      .flatMap(({wares}) => wares.slice(0, 5))
      .slice(0, 9)
      .map(({emoji, motif}) => motif ?? emoji);
  MOTIFS.set(menu, motifs);
  const order = rotated(motifs, turn + view);
  // Every second ware first: direct neighbours on a menu are often alike.
  return [...order.filter((_, at) => at % 2 === 0), ...order.filter((_, at) => at % 2 === 1)]
    .slice(0, SHOWN_ON_COVER)
    .join(' ');
}
