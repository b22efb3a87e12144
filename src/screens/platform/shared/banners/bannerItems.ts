import type {BannerListItem} from '@/records/listingEntries';

/** What every design of banners is given. */
export type BannerItemsProps = {
  items: readonly BannerListItem[];
  onItemClicked: (banner: BannerListItem) => void;
};

export const bannerKey = (banner: BannerListItem, index: number) => `${banner.banner_id}-${index}`;
