import {semanticSize, Star} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {isRTL} from '@/device/direction';

import {useDs} from './useDs';

/** Stars count from the left in Arabic too. */
export const STAR_ROW = {flexDirection: isRTL() ? 'row-reverse' : 'row'} as const;

export function StarRating({rating, size = 's'}: {rating: number; size?: 's' | 'l'}) {
  const {c} = useDs();
  const lit = Math.round(Math.min(5, Math.max(0, rating)));
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={`${lit}/5`} style={styles.row}>
      {[1, 2, 3, 4, 5].map(star => (
        <Star
          key={star}
          size={semanticSize.icon[size]}
          color={c[star <= lit ? 'icon/base' : 'icon/tertiary']}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: STAR_ROW});
