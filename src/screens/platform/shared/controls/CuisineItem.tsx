import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, BORDER, colors, SELECTED, WHITE} from '@/constants/palette';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

type Props = {
  text: string;
  image?: string;
  /** Without it the tile is a button, not a choice. */
  isSelected?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const CUISINE_WIDTH = wp(86);
const CIRCLE = wp(76);

export function CuisineItem({text, image, isSelected, onPress, style}: Props) {
  const watermark = useAppSelector(
    state => state.splash.splashData.background_image?.watermarklogo,
  );
  return (
    <Pressable
      accessibilityRole={isSelected === undefined ? 'button' : 'checkbox'}
      accessibilityLabel={text}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.cell, style]}>
      <View style={[styles.circle, !isSelected && styles.ring]}>
        <Picture source={image || watermark} style={styles.picture} />
      </View>
      <View style={[styles.label, isSelected && styles.pill]}>
        <CustomText type="P3_MEDIUM" line={1} color={isSelected ? WHITE : colors.TextSelected}>
          {text}
        </CustomText>
      </View>
    </Pressable>
  );
}

type ButtonProps = {title: string; iconName: string; onPress: () => void};

/** An icon in a cuisine's shape, for the end of the rail. */
export function CircleButtonBottomTitle({title, iconName, onPress}: ButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.cell, pressed && styles.pressed]}>
      <View style={styles.circle}>
        <Icon name={iconName} size={30} color={colors.secondary.light} />
      </View>
      <View style={styles.label}>
        <CustomText type="P3_MEDIUM" line={1}>
          {title}
        </CustomText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: {alignItems: 'center', gap: wp(4), width: CUISINE_WIDTH},
  pressed: {opacity: 0.8},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: BG_DEFAULT,
    overflow: 'hidden',
  },
  ring: {borderWidth: 2, borderColor: BORDER},
  picture: {width: '100%', height: '100%'},
  label: {maxWidth: '100%', paddingVertical: 2, borderRadius: 100},
  pill: {paddingHorizontal: wp(8), backgroundColor: SELECTED},
});
