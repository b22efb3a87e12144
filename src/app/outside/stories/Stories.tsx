import {Suspense, useSyncExternalStore} from 'react';

import {Layer} from '@/components/LayerHost';
import {lazyPage} from '@/components/lazyPage';
import {storyReader} from '@/device/stories/reader';
import {useAppSelector} from '@/store/hooks';

const StoryReader = lazyPage(() => import('./StoryReader'));

/** Draws the open stories over all screens. The reader itself loads with the first of them. */
export function Stories() {
  const open = useSyncExternalStore(storyReader.subscribe, storyReader.current);
  // A story beneath the update sheet or the welcome pages would run out unseen.
  const isWaiting = useAppSelector(({modal}) => modal.isUpdateSheetDue || modal.isWelcomeDue);
  return open && !isWaiting ? (
    <Layer>
      <Suspense fallback={null}>
        <StoryReader key={open.stories.map(({id}) => id).join()} open={open} />
      </Suspense>
    </Layer>
  ) : null;
}
