import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Bone} from '@/components/Bone';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {normalize, wp} from '@/utils/sizing';

const RAIL_CARDS = 4;
const TEXTS_HEIGHT = wp(62);

type Props = {
  cols?: number;
  hideTitle?: boolean;
  isHorizontal?: boolean;
  getStyle?: (position: number) => StyleProp<ViewStyle>;
  height?: number;
};

/** Where the next row of suggestions will stand, while a page of them loads. */
export function SuggestionFooter({
  cols = 3,
  hideTitle,
  isHorizontal,
  getStyle,
  height = 180,
}: Props) {
  const {card: color} = useVerticalTheme().theme;
  const {isLoading} = useProductDetailsContext().state;
  if (!isLoading) {
    return null;
  }
  return (
    <View>
      {!hideTitle && (
        <View style={styles.title}>
          <Bone width="40%" height={24} color={color} />
        </View>
      )}
      <View style={[styles.row, !isHorizontal && styles.wraps]}>
        {Array.from({length: isHorizontal ? RAIL_CARDS : cols}, (_, position) => (
          <View
            key={position}
            style={[styles.card, {flexBasis: wp(300 / cols), height}, getStyle?.(position)]}>
            <Bone
              width="100%"
              height={height - TEXTS_HEIGHT}
              radius={normalize(16)}
              color={color}
            />
            <Bone width="40%" height={12} color={color} />
            <Bone width="80%" height={12} color={color} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {paddingHorizontal: wp(16), paddingVertical: wp(8)},
  row: {flexDirection: 'row', overflow: 'hidden'},
  wraps: {flexWrap: 'wrap'},
  card: {flexGrow: 1, flexShrink: 0, gap: wp(8)},
});
