/**
 * Addresses of the town's pictures and clips. An address says all about its picture; the same
 * motif with another seed gets another ground, crop and garnish.
 *
 * A motif is one or more emoji with blanks between them, the main one first: "🍔 🍟 🥤".
 */

import type {Asked} from '@dev-backend/asked';
import {CLIPS, type ClipName, type ClipShape} from '@dev-backend/clips/clips';
import {showcaseOf} from '@dev-backend/menus/vendorMenu';
import {type BannerShape, pictureAddress, type Shape} from '@dev-backend/pictures/address';
import {bannerLook} from '@dev-backend/pictures/colours';
import {signOf} from '@dev-backend/shops/names';
import type {Words} from '@dev-backend/words';

import {ARABIC} from '@/constants/enumerations';

type Viewer = Pick<Asked, 'origin' | 'language'>;
type Seed = number | string;
type Shop = {id: number; name: Words; turn: number; kind: {menu: string}};

/** In the text of a cover or an advert, "|" begins a smaller line. */
export function picture(origin: string, shape: Shape, motif: string, text?: string): string {
  const [title, line] = text?.split('|') ?? [];
  return pictureAddress(origin, shape, {motif, title, line});
}

/** A scene without words: square, 2 to 1, or 9 to 16. */
export function scenePicture(
  {origin}: Viewer,
  shape: 'square' | 'cover' | 'upright',
  motif: string,
  seed: Seed,
): string {
  return pictureAddress(origin, shape, {motif, seed});
}

/** The sign of a vendor or any other brand, in a look that its name decides. */
export function logoPicture(origin: string, englishName: string, symbol?: string): string {
  const sign = signOf(englishName);
  const motif = symbol ?? sign?.symbol ?? '';
  return pictureAddress(origin, 'logo', {motif, title: englishName, seed: sign?.look});
}

export function vendorLogo({origin}: Viewer, {name}: Shop): string {
  return logoPicture(origin, name[0]);
}

/** 2 to 1; any crop about its middle keeps the motif. Further `view`s fill a gallery. */
export function vendorCover({origin}: Viewer, shop: Shop, view = 0): string {
  return pictureAddress(origin, 'cover', {motif: showcaseOf(shop, view), seed: shop.id + view * 7});
}

export function warePicture(
  {origin}: Viewer,
  ware: {id: number; emoji: string; motif?: string},
  shape: 'square' | 'cover' = 'square',
  view = 0,
): string {
  const motif = ware.motif ?? ware.emoji;
  return pictureAddress(origin, shape === 'cover' ? 'dish' : 'square', {
    motif,
    seed: ware.id + view * 3,
  });
}

export type BannerDesign = {
  shape: BannerShape;
  /** Two to five words. Without it the banner leaves its start side free for the app's texts. */
  title?: Words;
  line?: Words;
  /** The button's text; "Order now" when absent, no button when null. */
  action?: Words | null;
  motif: string;
  /** Decides colours and pattern; consecutive numbers never look alike. */
  seed: Seed;
};

export function bannerPicture({origin, language}: Viewer, design: BannerDesign): string {
  const {shape, title, line, action = ['Order now', 'اطلب الآن'], motif, seed} = design;
  return pictureAddress(origin, `banner-${shape}`, {
    motif,
    seed,
    title: title?.[language],
    line: line?.[language],
    action: title && action?.[language],
    mirrored: language === ARABIC,
  });
}

/** The colours of the banners with this seed, for what the app draws around them. */
export function bannerColours(seed: Seed): {ground: string; ink: string} {
  const {ground, ink} = bannerLook(String(seed));
  return {ground, ink};
}

/** Square and transparent, of one to three emoji: for service tiles, cuisines and categories. */
export function tilePicture({origin}: Viewer, motif: string): string {
  return pictureAddress(origin, 'tile', {motif});
}

/** The pearl of a tier of the club, from 1 to 5. It fills its square; the coin is a small one. */
export function pearlPicture(origin: string, level: number, size: 'pearl' | 'coin' = 'pearl') {
  return pictureAddress(origin, size, {motif: '', seed: level});
}

/** A clip by its name, or by any number: numbers go round the clips of the shape. */
export function clip({origin}: Viewer, which: ClipName | number, shape: ClipShape = 'upright') {
  const fitting = CLIPS.filter(one => one.shape === shape);
  const {name, seconds, motif} =
    (typeof which === 'number'
      ? fitting[which % fitting.length]
      : CLIPS.find(one => one.name === which)) ?? CLIPS[0];
  return {
    source: `${origin}/pictures/clips/${name}.mp4`,
    poster: `${origin}/pictures/clips/${name}.webp`,
    seconds,
    motif,
  };
}

export function flagPicture(origin: string, region: string): string {
  return `${origin}/pictures/flag/${region.toLowerCase()}.svg`;
}
