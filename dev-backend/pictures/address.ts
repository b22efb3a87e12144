export type Shape = 'square' | 'cover' | 'advert' | 'icon' | 'avatar' | 'ground' | 'stamp';

/** In pixels: twice what the app shows in points. */
export const BANNER_SIZES = {
  /** The top of home; its upper third stays free for the app bar. */
  hero: [780, 600],
  wide: [720, 372],
  slim: [720, 240],
  strip: [750, 120],
  band: [750, 140],
  /** Behind a rail of products, which leaves only its top in sight. */
  shelf: [750, 620],
  /** Behind the deals of home, which cover all but its top. */
  deals: [750, 556],
  square: [686, 686],
  tall: [540, 810],
  story: [630, 1120],
} as const;

export type BannerShape = keyof typeof BANNER_SIZES;
export type Drawing =
  | Shape
  | 'upright'
  | 'dish'
  | 'logo'
  | 'tile'
  | 'pearl'
  | 'coin'
  | `banner-${BannerShape}`;

/** What a drawing is told. */
export type Subject = {
  motif: string[];
  seed: string;
  title: string;
  line: string;
  action: string;
  mirrored: boolean;
};

type Wish = Partial<Omit<Subject, 'motif' | 'seed'>> & {motif: string; seed?: number | string};

/** Emoji become their code points; names and colours, as in "bowl.e8cf9a.🌿", stay. */
export function motifCodes(motif: string): string[] {
  const encode = (emoji: string) =>
    Array.from(emoji, character => character.codePointAt(0)?.toString(16)).join('-');
  return motif
    .split(' ')
    .filter(Boolean)
    .map(thing => thing.replaceAll(/[^a-z\d.]+/g, encode));
}

export function pictureAddress(origin: string, drawing: Drawing, wish: Wish): string {
  const {motif, seed, title, line, action, mirrored} = wish;
  const query = Object.entries({
    seed: seed?.toString(),
    title,
    line,
    action,
    mirrored: mirrored ? 1 : undefined,
  })
    .flatMap(([name, value]) => (value ? [`${name}=${encodeURIComponent(value)}`] : []))
    .join('&');
  const name = motifCodes(motif).join('_') || 'plain';
  return `${origin}/pictures/${drawing}/${name}.webp${query && `?${query}`}`;
}

export function readSubject(name: string, query: Record<string, string>): Subject {
  const {title = '', line = '', action = '', seed = name + title} = query;
  const motif = name === 'plain' ? [] : name.split('_');
  return {motif, seed, title, line, action, mirrored: 'mirrored' in query};
}
