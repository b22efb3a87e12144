import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {ALERT, colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

const STARS = [0, 1, 2, 3, 4];

type Props = {
  /** Gets the star's index, 0 to 4. */
  onPress?: (index: number) => void;
  /** How many stars are filled. */
  selectedValue: number;
};

export function RatingStars({onPress, selectedValue}: Props) {
  const text = useText();
  const label = text('rating_stars', '{count} of 5 stars');
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {STARS.map(index => (
        <TouchableOpacity
          key={index}
          accessibilityRole="radio"
          aria-label={label.replace('{count}', String(index + 1))}
          aria-checked={index + 1 === selectedValue}
          hitSlop={6}
          onPress={() => onPress?.(index)}>
          {/* A browser's high contrast leaves only images their colour. */}
          <View aria-hidden accessibilityRole="image">
            <Icon
              name="star-fill"
              size={wp(40)}
              color={index < selectedValue ? ALERT : colors.tertiary}
            />
          </View>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'space-evenly'}});
