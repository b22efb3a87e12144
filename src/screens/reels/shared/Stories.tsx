import {Suspense} from 'react';

import {lazyPage} from '@/components/lazyPage';
import {useExperiment} from '@/hooks/useExperiment';
import type {ReelQuery} from '@/records/reels';
import {StoriesSkeleton} from '@/screens/reels/rail/StoriesSkeleton';

// Keeps the video player out of home's first script.
const ReelsRail = lazyPage(() => import('@/screens/reels/rail/ReelsRail'));

type Props = {rowItem: {id?: number | string; items: readonly ReelQuery[]}};

/** The rail of reels. Its title is the feed's, and without reels it takes no room. */
export function Stories({rowItem: {id, items}}: Props) {
  const [query] = items;
  if (!query?.cell_id || query.location_id === undefined) {
    return null;
  }
  return (
    <Suspense fallback={<StoriesSkeleton />}>
      <ReelsRail key={id} query={query} />
    </Suspense>
  );
}

/** The same in a listing, where a flag decides on it. */
export function ListingStories(props: Props) {
  return useExperiment('reels').isOn && <Stories {...props} />;
}
