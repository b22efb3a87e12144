import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

/** In two columns, the first one read first. */
export function AmenitiesSection({amenities = []}: {amenities?: string[]}) {
  const text = useText();
  const half = Math.ceil(amenities.length / 2);
  if (amenities.length === 0) {
    return null;
  }
  return (
    <Card title={text('Amenities', 'Amenities')}>
      <View style={styles.columns}>
        {[amenities.slice(0, half), amenities.slice(half)].map((column, index) => (
          <View key={index} style={styles.column}>
            {column.map(amenity => (
              <View key={amenity} style={styles.row}>
                <Icon name="checkbox-circle-fill" size={wp(18)} color={colors.success} />
                <CustomText type="P2" style={styles.words}>
                  {amenity}
                </CustomText>
              </View>
            ))}
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  columns: {flexDirection: 'row', gap: wp(12)},
  column: {flex: 1, gap: hp(8)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(6)},
  words: {flex: 1},
});
