import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {MapMarker} from '@/device/map';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import type {Point} from '@/records/common';
import {wp} from '@/utils/sizing';

type Props = {point: Point; count: number; onPress: () => void};

/** Hotels whose prices would cover one another. */
export function GroupMarker({point, count, onPress}: Props) {
  const text = useText();
  const number = formatNumber(count);
  return (
    <MapMarker
      point={point}
      label={text('hotel_found', 'Hotels found: [COUNT]').replace('[COUNT]', number)}
      onPress={onPress}>
      <View style={styles.badge}>
        <CustomText type="P2_BOLD" color={colors.white}>
          {number}
        </CustomText>
      </View>
    </MapMarker>
  );
}

const SIZE = wp(36);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: SIZE / 2,
    backgroundColor: colors.primary,
  },
});
