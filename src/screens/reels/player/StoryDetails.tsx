import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Carousel} from '@/components/Carousel';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import type {Reel} from '@/records/reels';
import {afterAnimations} from '@/screens/reels/afterAnimations';
import {buildReelSectionContext, trackReelScrolled} from '@/screens/reels/reelAnalytics';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {clearPlaybackReels, type Playback, selectReels} from '@/store/reels/reelsSlice';

import {ReelFavouriteProvider} from './ReelFavouriteProvider';
import {ReelItem} from './ReelItem';
import {ReelsHeader} from './ReelsHeader';
import {useFavouriteReels} from './useFavouriteReels';
import {useSectionTitle} from './useSectionTitle';

/** Reports the page on which a swipe ends, not those that it passes. */
function useScrollReport(reel: Reel | undefined) {
  const sectionTitle = useSectionTitle();
  const reported = useRef(reel);
  useEffect(() => {
    if (!reel || reel === reported.current) {
      return undefined;
    }
    return afterAnimations(() => {
      reported.current = reel;
      trackReelScrolled(buildReelSectionContext(sectionTitle), reel);
    });
  }, [reel, sectionTitle]);
}

/** Plays the list that the rail has handed over, one reel a page. */
export default function StoryDetails() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {colors} = useDesignSystem();
  // Read once: a player that is still sliding away clears the partition after this one has opened.
  const [playback] = useState((): Playback => {
    const {playbackReels, playbackInitialIndex, title, feedId} = selectReels(readState());
    return {reels: playbackReels, initialIndex: playbackInitialIndex, title, feedId};
  });
  const {reels, initialIndex, title} = playback;
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  useFavouriteReels(playback);
  useScrollReport(reels[activeIndex]);
  useEffect(() => () => void dispatch(clearPlaybackReels()), [dispatch]);

  return (
    <View style={[styles.screen, {backgroundColor: colors['surface/base-inverse']}]}>
      <FocusedStatusBar barStyle="light-content" />
      {reels.length > 0 && (
        <ReelFavouriteProvider>
          <Carousel
            vertical
            data={reels}
            initialIndex={initialIndex}
            onIndexChange={setActiveIndex}
            renderItem={({item, isActive}) => <ReelItem item={item} isActive={isActive} />}
            testID="reels_pager"
          />
          <ReelsHeader title={title} />
        </ReelFavouriteProvider>
      )}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
