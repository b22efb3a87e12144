import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

type Props = {isSelected: boolean; children: string};

/** A price on the map. The chosen one stands on its spot. */
export const MapPin = memo(function MapPin({isSelected, children}: Props) {
  return (
    // A phone's map cuts off what lies outside the view, such as a shadow.
    <View style={styles.room}>
      <View style={[styles.pill, isSelected && styles.selected]}>
        <CustomText type="P3_BOLD" line={1} color={colors.white}>
          {children}
        </CustomText>
        {isSelected && <Icon name="ri-checkbox-circle-fill" size={16} color={colors.white} />}
      </View>
      {isSelected && (
        <>
          <View style={styles.stick} />
          <View style={styles.spot} />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  room: {alignItems: 'center', padding: wp(4)},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    paddingVertical: wp(5),
    paddingHorizontal: wp(10),
    borderWidth: 2,
    borderColor: colors.primary,
    borderRadius: 30,
    backgroundColor: colors.primary,
  },
  selected: {borderColor: colors.white},
  stick: {width: 3, height: 10, backgroundColor: colors.primary},
  spot: {width: 12, height: 5, borderRadius: 6, backgroundColor: colors.primary},
});
