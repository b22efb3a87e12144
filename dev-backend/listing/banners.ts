import type {BannerShape} from '@dev-backend/pictures/address';
import {findProduct, productRecord} from '@dev-backend/shops/products';
import {vendorRef} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';
import {bannerColours, bannerPicture, tilePicture, vendorCover} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {PlatformType, ServiceType} from '@/constants/enumerations';
import {BannerDesign, SectionKind} from '@/constants/listing';
import type {Target} from '@/records/common';

import type {Scene, SectionMaker} from './scene';

/** What a banner opens. */
type Opens = (scene: Scene) => Target & {id?: number; name_english?: string};
export type Banner = [title: Words, motif: string, opens: Opens, line?: Words];

export const toGroup =
  (filter_id: number): Opens =>
  () => ({filter_id});

export const toVertical =
  (platform_id: PlatformType, navigateTo = 'PlatformDetails'): Opens =>
  () => ({platform_id, navigateTo});

export const toService =
  (service_type: ServiceType): Opens =>
  () => ({service_type});

export const toVendor =
  (id: number): Opens =>
  scene => {
    const vendor = vendorsIn(scene.world)[id];
    return vendor
      ? {
          ...vendorRef(vendor, scene),
          id,
          name_english: say(vendor.name, scene),
          image: vendorCover(scene, vendor),
        }
      : {};
  };

export const toProduct =
  (product_id: number): Opens =>
  scene => {
    const found = findProduct(scene.world, product_id);
    return found
      ? {...productRecord(found.product, found.vendor, scene), product_id, showVendorButton: true}
      : {};
  };

/** Pills have no picture, and the app writes on the tiles of the grid itself. */
const SHAPES: Partial<Record<BannerDesign, BannerShape>> = {
  [BannerDesign.ROW]: 'wide',
  [BannerDesign.CAROUSEL]: 'slim',
  [BannerDesign.SQUARES]: 'square',
  [BannerDesign.SHOPPING_LIST]: 'band',
  [BannerDesign.STRIP]: 'strip',
};

export const banners =
  (design_type: BannerDesign, ...list: Banner[]): SectionMaker =>
  scene => ({
    items_type: SectionKind.BANNERS,
    category_slug: `banners-${design_type}`,
    items: list.map(([title, motif, opens, line], index) => {
      const banner_id = scene.platform * 1000 + design_type * 10 + index;
      const shape = SHAPES[design_type];
      const {ground, ink} = bannerColours(banner_id);
      const action = shape === 'band' ? null : (['Have a look', 'اكتشف الآن'] as const);
      return {
        banner_id,
        design_type,
        banner_name: say(title, scene),
        banner_image: shape
          ? bannerPicture(scene, {shape, title, line, action, motif, seed: banner_id})
          : tilePicture(scene, motif),
        bg_color: ground,
        txt_color: ink,
        ...opens(scene),
      };
    }),
  });

export const collections =
  (...list: [group: number, title: Words, motif: string][]): SectionMaker =>
  scene => ({
    items_type: SectionKind.COLLECTIONS,
    category_slug: 'collections',
    items: list.map(([id, title, motif]) => ({
      id,
      category_slug: `group-${id}`,
      category_img: bannerPicture(scene, {shape: 'square', title, action: null, motif, seed: id}),
      navigateTo: 'AllVendors',
    })),
  });
