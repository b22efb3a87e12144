import {Pressable, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import type {Destination} from '@/records/hotel';
import {hp, wp} from '@/utils/sizing';

const WIDTH = wp(167);
const HEIGHT = hp(117);

type Props = {
  item: Destination;
  handleOnPress: (item: Destination) => void;
  /** Takes the width of its column. */
  isInGrid?: boolean;
};

/** A destination that the back end recommends. */
export function ExploreItem({item, handleOnPress, isInGrid = false}: Props) {
  const {title, description, img} = item;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[title, description].filter(Boolean).join(', ')}
      onPress={() => handleOnPress(item)}
      style={isInGrid ? styles.cell : styles.card}>
      <View style={styles.frame}>
        {img ? <Picture source={img} style={styles.picture} /> : null}
      </View>
      <View style={styles.words}>
        <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected}>
          {title}
        </CustomText>
        <CustomText type="P3" line={1} color="#697284">
          {description}
        </CustomText>
      </View>
    </Pressable>
  );
}

export const ExploreItemSkeleton = () => (
  <View style={styles.half}>
    <Bone width="100%" height={HEIGHT} radius={wp(12)} />
    <Bone width="84%" height={16} radius={4} />
    <Bone width="60%" height={14} radius={4} />
  </View>
);

const styles = StyleSheet.create({
  card: {gap: hp(8), width: WIDTH},
  cell: {gap: hp(8), width: '100%'},
  half: {gap: hp(8), width: '48%'},
  frame: {
    height: HEIGHT,
    borderRadius: wp(12),
    backgroundColor: colors.ListItemBG,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
  words: {gap: 2},
});
