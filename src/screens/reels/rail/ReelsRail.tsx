import {typography} from '@brevant/design-system';
import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useAfterScrolling} from '@/hooks/useAfterScrolling';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import type {Reel, ReelQuery, ReelsFeed} from '@/records/reels';
import {afterAnimations} from '@/screens/reels/afterAnimations';
import {
  STORY_CARD_HEIGHT,
  STORY_CARD_WIDTH,
  STORY_ITEM_GAP,
  STORY_SECTION_PADDING,
  USUAL_SHOWN_COUNT,
} from '@/screens/reels/constants';
import {buildReelSectionContext, trackReelClick} from '@/screens/reels/reelAnalytics';
import {useIsHomeCellVisible} from '@/screens/reels/shared/homeCellVisibility';
import {useAppDispatch} from '@/store/hooks';
import {getReelsAction} from '@/store/reels/reelsRequests';
import {setPlaybackReels} from '@/store/reels/reelsSlice';

import {HomeStory} from './HomeStory';
import {SeeAllTile} from './SeeAllTile';
import {reorderReelsWithFirst, shuffleReels} from './shuffle';
import {StoriesSkeleton} from './StoriesSkeleton';

const IN_SIGHT = {itemVisiblePercentThreshold: 25, minimumViewTime: 300};
const keyOf = ({reel_id}: Reel) => String(reel_id);

/** Another order at each return to the page. */
function useShuffled(reels: Reel[]) {
  const navigation = useNavigation();
  const [shuffled, setShuffled] = useState(() => shuffleReels(reels));
  useEffect(
    () => navigation.addListener('focus', () => setShuffled(shuffleReels(reels))),
    [navigation, reels],
  );
  return shuffled;
}

function Feed({feed}: {feed: ReelsFeed}) {
  const {reels, feed_title: title, feed_id: feedId = null, has_more} = feed;
  const dispatch = useAppDispatch();
  const go = useGo();
  const {colors} = useDesignSystem();
  const isFocused = useIsFocused();
  const isCellVisible = useAfterScrolling(useIsHomeCellVisible());
  const shown = useShuffled(reels).slice(0, feed.max_reels_horizontal ?? USUAL_SHOWN_COUNT);
  // Places, not reels: a shuffle changes what stands in them, but not which are in sight.
  const [placesInSight, setPlacesInSight] = useState<number[]>([]);

  function openPlayer(reel: Reel) {
    const playback = reorderReelsWithFirst(reels, reel, keyOf);
    dispatch(setPlaybackReels({reels: playback, initialIndex: 0, title, feedId}));
    go('REELS_NAVIGATOR', 'REELS_DETAILS', {section_title: title});
    afterAnimations(() => trackReelClick(buildReelSectionContext(title), reel));
  }

  if (shown.length === 0) {
    return null;
  }
  return (
    <View style={{backgroundColor: colors['surface/base']}}>
      {title ? (
        <TokenText
          accessibilityRole="header"
          type={typography.bodyL.accent}
          numberOfLines={1}
          style={styles.title}>
          {title}
        </TokenText>
      ) : null}
      <List
        horizontal
        data={shown}
        keyExtractor={(_, place) => String(place)}
        recycle={false}
        estimatedItemSize={STORY_CARD_WIDTH + STORY_ITEM_GAP}
        gap={STORY_ITEM_GAP}
        viewabilityConfig={IN_SIGHT}
        onViewableItemsChanged={({viewableItems}) =>
          setPlacesInSight(viewableItems.map(({index}) => index))
        }
        renderItem={({item, index}) =>
          has_more && index === shown.length - 1 ? (
            <SeeAllTile onPress={() => openPlayer(item)} />
          ) : (
            <HomeStory
              key={keyOf(item)}
              videoItem={item}
              onPress={openPlayer}
              isPlaying={isFocused}
              isVisible={isCellVisible && placesInSight.includes(index)}
            />
          )
        }
        style={styles.list}
        contentContainerStyle={styles.cards}
        testID="reels_rail"
      />
    </View>
  );
}

export default function ReelsRail({query}: {query: ReelQuery}) {
  const dispatch = useAppDispatch();
  const {cell_id, location_id, has_pro, language_id, filter_id, platform_id} = query;
  const asked = {cell_id, location_id, has_pro, language_id, filter_id, platform_id};
  const {status, reply} = useLoad(
    signal => dispatch(getReelsAction(asked, {signal})).unwrap(),
    asked,
  );
  return status === 'loading' ? <StoriesSkeleton /> : reply && <Feed feed={reply} />;
}

const styles = StyleSheet.create({
  title: {padding: STORY_SECTION_PADDING},
  list: {height: STORY_CARD_HEIGHT, marginBottom: STORY_SECTION_PADDING},
  cards: {paddingHorizontal: STORY_SECTION_PADDING},
});
