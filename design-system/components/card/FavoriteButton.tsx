import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {chosen} from '../base/chosen';
import {FAVORITE_HIT_SIZE, FavoriteHeart} from './FavoriteHeart';

type Props = {
  favorite?: boolean;
  overlay?: boolean;
  hitSlop?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export function FavoriteButton({favorite = false, overlay, hitSlop, onPress, style}: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="favorite"
      {...chosen(favorite)}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[styles.area, style]}>
      <FavoriteHeart checked={favorite} overlay={overlay} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {
    width: FAVORITE_HIT_SIZE,
    height: FAVORITE_HIT_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
