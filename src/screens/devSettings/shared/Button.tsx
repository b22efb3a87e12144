import type {ComponentType} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';

import {OnTimeShield} from './OnTimeShield';

type Drawing = ComponentType<{width?: number; height?: number; color?: string}>;

type Props = {
  text: string;
  description?: string;
  iconName?: string;
  textColor?: string;
  iconsColor?: string;
  onPress?: () => void;
  /** A picture in a bubble instead of the icon. */
  Svg?: Drawing | 'on-time';
  backgroundColor?: string;
};

const CHEVRON = isRTL() ? 'ri-arrow-left-s-line' : 'ri-arrow-right-s-line';
const PICTURE = 16;

/** A row of a settings menu. */
export function Button({
  text,
  description = '',
  iconName = 'home',
  textColor = colors.black,
  iconsColor = colors.TextSelected,
  onPress,
  Svg,
  backgroundColor = colors.app.pro.lighter,
}: Props) {
  const Picture = Svg === 'on-time' ? OnTimeShield : Svg;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[text, description].filter(Boolean).join(', ')}
      activeOpacity={0.75}
      onPress={onPress}
      style={styles.row}>
      {Picture ? (
        <View style={[styles.bubble, {backgroundColor}]}>
          <Picture width={PICTURE} height={PICTURE} color={colors.app.pro.main} />
        </View>
      ) : (
        <Icon name={iconName} color={iconsColor} size={22} />
      )}
      <CustomText type="P1_MEDIUM" color={textColor} line={1} style={styles.text}>
        {text}
      </CustomText>
      <CustomText type="P1_MEDIUM" color={colors.TextUnselected} line={1}>
        {description}
      </CustomText>
      <Icon name={CHEVRON} color={iconsColor} size={20} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16},
  bubble: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {flex: 1},
});
