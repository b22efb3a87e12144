import {memo} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import Svg, {Circle} from 'react-native-svg';

import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {VendorStoryGroup} from '@/records/listingEntries';
import {TitledSection} from '@/shop/TitledSection';
import {wp} from '@/utils/sizing';

const SIZE = wp(83);
const MIDDLE = SIZE / 2;
const RADIUS = wp(40) - 1.2;
const PICTURE = wp(72);
const GAP_SHARE = 0.05;

/** One arc for each story, the first from the top; grey once the first has been seen. */
function Ring({stories}: Pick<VendorStoryGroup, 'stories'>) {
  const arc = (2 * Math.PI * RADIUS) / stories.length;
  return (
    <Svg width={SIZE} height={SIZE} style={[styles.ring]}>
      <Circle
        cx={MIDDLE}
        cy={MIDDLE}
        r={RADIUS}
        fill="none"
        stroke={stories[0]?.isViewed ? '#cacaca' : colors.button}
        strokeWidth={2}
        strokeDasharray={stories.length > 1 ? [arc * (1 - GAP_SHARE), arc * GAP_SHARE] : undefined}
      />
    </Svg>
  );
}

function StoryItem({item}: {item: VendorStoryGroup}) {
  const go = useGo();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={item.vendorName}
      onPress={() => {
        haptic('impactLight');
        go('Common', 'StoryView', {item});
      }}
      style={styles.story}>
      {item.stories.length > 0 && <Ring stories={item.stories} />}
      <Picture source={item.vendorImage} priority="high" style={styles.picture} />
    </Pressable>
  );
}

type Props = {item: {Header: string; title?: string; items: readonly VendorStoryGroup[]}};

/** One circle for each vendor who has stories. */
export const StarsStories = memo(function StarsStories({item: section}: Props) {
  return (
    <TitledSection title={section.Header}>
      <List
        horizontal
        data={section.items}
        keyExtractor={(group, index) => `${group.vendorId}-${index}`}
        estimatedItemSize={SIZE}
        gap={wp(6)}
        testID={`${section.title ?? section.Header}_scroll_horizontal`}
        contentContainerStyle={styles.rail}
        renderItem={({item}) => <StoryItem item={item} />}
      />
    </TitledSection>
  );
});

const styles = StyleSheet.create({
  rail: {paddingHorizontal: wp(14)},
  story: {alignItems: 'center', justifyContent: 'center', width: SIZE, height: SIZE},
  ring: {position: 'absolute', transform: [{rotate: '-90deg'}]},
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    backgroundColor: BG_DEFAULT,
  },
});
