import {ChevronForward, semanticSize, semanticStroke, typography} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import {
  SPACE,
  STORY_CARD_HEIGHT,
  STORY_CARD_WIDTH,
  VIEW_ALL_CIRCLE_SIZE,
} from '@/screens/reels/constants';

export function SeeAllTile({onPress}: {onPress: () => void}) {
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  const look = {borderColor: colors['border/subtle'], backgroundColor: colors['surface/base']};
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.tile, pressed && styles.pressed]}>
      <View style={[styles.circle, look]}>
        <ChevronForward
          size={semanticSize.icon.l}
          color={colors['icon/selected']}
          arabic={isArabic}
        />
      </View>
      <TokenText type={typography.caption.bold} color="text/selected" numberOfLines={2} isCentred>
        {text('SEE_ALL', 'See All')}
      </TokenText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    width: STORY_CARD_WIDTH,
    height: STORY_CARD_HEIGHT,
  },
  pressed: {opacity: 0.7},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: VIEW_ALL_CIRCLE_SIZE,
    height: VIEW_ALL_CIRCLE_SIZE,
    borderRadius: VIEW_ALL_CIRCLE_SIZE / 2,
    borderWidth: semanticStroke.l,
  },
});
