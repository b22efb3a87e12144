import {StyleSheet, TouchableOpacity, type TouchableOpacityProps, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {wp} from '@/utils/sizing';

const {pearls} = colors.app;
const VARIANTS = {
  yellow: {on: colors.yellow.tag, off: colors.tertiary},
  primary: {on: colors.primary, off: colors.tertiary},
  pearl: {on: pearls.text, off: pearls.icon_tertiary},
};

type Props = Omit<TouchableOpacityProps, 'children'> & {
  value?: number;
  /** Without it the stars only show. */
  setValue?: (value: number) => void;
  length?: number;
  size?: number;
  gap?: number;
  variant?: keyof typeof VARIANTS;
};

/** A row of stars; a part of a star counts as a whole one. */
export function Rating({
  value = 0,
  setValue,
  length = 5,
  size = 30,
  gap = 8,
  variant = 'yellow',
  ...others
}: Props) {
  const {on, off} = VARIANTS[variant];
  return (
    <View style={[styles.row, {gap: wp(gap)}]}>
      {Array.from({length}, (_, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} / ${length}`}
          {...chosen(index < value)}
          disabled={!setValue}
          {...others}
          onPress={() => setValue?.(index + 1)}>
          <Icon name="star-fill" size={wp(size)} color={index < value ? on : off} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}});
