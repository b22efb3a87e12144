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
  const row = [styles.row, {gap: wp(gap)}];
  const stars = Array.from({length}, (_, index) => (
    <Icon key={index} name="star-fill" size={wp(size)} color={index < value ? on : off} />
  ));
  if (!setValue) {
    // A single star only adorns the figure beside it.
    const spoken = length > 1 && {
      accessible: true,
      accessibilityRole: 'image' as const,
      accessibilityLabel: `${value} / ${length}`,
    };
    return (
      <View style={row} {...spoken}>
        {stars}
      </View>
    );
  }
  return (
    <View style={row}>
      {stars.map((star, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} / ${length}`}
          {...chosen(index < value)}
          {...others}
          onPress={() => setValue(index + 1)}>
          {star}
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}});
