import {semanticCornerRadius, semanticSpacing} from '@brevant/design-system';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import TreasureStampBadge from '@/components/icons/TreasureStampBadge';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme';
import {useText} from '@/hooks/useText';

type Props = {
  onPress?: () => void;
  /** An image in place of the badge. */
  iconUri?: string;
  style?: StyleProp<ViewStyle>;
};

/** The pill that leads to the customer's stamps. */
export default function TreasureStampButton({onPress, iconUri, style}: Props) {
  const text = useText();
  const {colors} = useDesignSystem();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text('my_stamps', 'My Stamps')}
      testID="treasure_stamps"
      hitSlop={5}
      onPress={onPress}
      style={({pressed}) => [
        styles.pill,
        {backgroundColor: colors['surface/secondary'], opacity: pressed ? 0.8 : 1},
        style,
      ]}>
      {iconUri ? (
        <Picture source={iconUri} contentFit="contain" style={styles.icon} />
      ) : (
        <TreasureStampBadge />
      )}
    </Pressable>
  );
}

const {component: inset} = semanticSpacing;
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: inset['2xs'],
    paddingHorizontal: inset.m,
    paddingVertical: inset.xs,
    borderRadius: semanticCornerRadius.full,
  },
  icon: {width: 24, height: 24},
});
