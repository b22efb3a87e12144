import {Suspense, useEffect, useState} from 'react';

import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import {globalValues} from '@/utils/globalValues';

const AllPlatformsSheet = lazyPage(() => import('./tiles/AllPlatformsSheet'));

/** Holds the sheet that "More" tiles and links open through `platformModalRef`. */
export function AllPlatformsHost() {
  const [status, setStatus] = useState<'unused' | 'open' | 'closed'>('unused');
  useEffect(() => {
    const handle = {
      open: () => setStatus('open'),
      close: () => setStatus(former => (former === 'open' ? 'closed' : former)),
    };
    globalValues.platformModalRef = handle;
    return () => {
      if (globalValues.platformModalRef === handle) {
        globalValues.platformModalRef = null;
      }
    };
  }, []);
  return (
    status !== 'unused' && (
      <PageBoundary fallback={null}>
        <Suspense fallback={null}>
          <AllPlatformsSheet isOpen={status === 'open'} onClose={() => setStatus('closed')} />
        </Suspense>
      </PageBoundary>
    )
  );
}
