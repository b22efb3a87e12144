import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {
  SPACE,
  STORY_CARD_HEIGHT,
  STORY_CARD_RADIUS,
  STORY_CARD_WIDTH,
  STORY_ITEM_GAP,
  STORY_SECTION_PADDING,
  USUAL_SHOWN_COUNT,
} from '@/screens/reels/constants';

export function CardBone() {
  const {colors} = useDesignSystem();
  return (
    <Bone
      width={STORY_CARD_WIDTH}
      height={STORY_CARD_HEIGHT}
      radius={STORY_CARD_RADIUS}
      color={colors['surface/secondary']}
    />
  );
}

export function StoriesSkeleton({itemCount = USUAL_SHOWN_COUNT}: {itemCount?: number}) {
  const {colors} = useDesignSystem();
  return (
    <View aria-busy style={[styles.block, {backgroundColor: colors['surface/base']}]}>
      <Bone
        width={STORY_CARD_WIDTH + STORY_SECTION_PADDING}
        height={SPACE.l}
        radius={SPACE['2xs']}
        color={colors['surface/secondary']}
      />
      <View style={styles.cards}>
        {Array.from({length: itemCount}, (_, index) => (
          <CardBone key={index} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {padding: STORY_SECTION_PADDING, gap: STORY_SECTION_PADDING, overflow: 'hidden'},
  cards: {flexDirection: 'row', gap: STORY_ITEM_GAP, minHeight: STORY_CARD_HEIGHT},
});
