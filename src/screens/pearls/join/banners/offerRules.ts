import type {Card} from '@/records/common';
import type {PearlOffer} from '@/records/orderTrack';
import type {PearlIntro} from '@/records/pearlsClub';

const COUNT = '{pearls_count}';

export const formatPearlBannerTitle = (title = '', count?: number): string =>
  count === undefined
    ? title.replaceAll(COUNT, '').replace(/\s+/g, ' ').trim()
    : title.replaceAll(COUNT, String(count));

/** Nothing when there is neither a picture nor a word to show. */
export function resolveCanEarnBannerCopy(copy: Card | undefined, count?: number) {
  const resolved = {
    image: copy?.image?.trim() ?? '',
    title: formatPearlBannerTitle(copy?.title, count),
    description: copy?.description.trim() ?? '',
  };
  return Object.values(resolved).some(Boolean) ? resolved : undefined;
}

/** The offer's own introduction, else the club's; one without title, picture and text is none. */
export const resolveCanEarnIntro = (offer: PearlOffer, stored?: PearlIntro) =>
  [offer.intro, stored].find(intro => intro?.title || intro?.image || intro?.description);
