import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {StateIcon} from '@/components/StateBlock';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Trip} from '@/records/ride';
import {hp, normalize, wp} from '@/utils/sizing';

/** Nobody in the area could take the ride. */
export function NoDriverFound({ui}: NonNullable<Trip['driverNotFound']>) {
  const text = useText();
  return (
    <View style={styles.body}>
      {ui?.img ? (
        <Picture source={ui.img} resizeMode="contain" style={styles.picture} />
      ) : (
        <StateIcon name="map-pin" />
      )}
      <CustomText
        type="H3"
        textAlign="center"
        accessibilityRole="header"
        color={colors.TextSelected}>
        {ui?.title ?? text('trip_no_driver_title', 'Sorry, can’t find drivers')}
      </CustomText>
      <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
        {ui?.subTitle ||
          text(
            'trip_no_driver_text',
            'After searching for a while no driver found in the area, please try again later.',
          )}
      </CustomText>
    </View>
  );
}

const SIZE = wp(160);

const styles = StyleSheet.create({
  body: {alignItems: 'center', gap: hp(8), paddingVertical: hp(24), paddingHorizontal: wp(24)},
  picture: {width: SIZE, height: SIZE, borderRadius: normalize(24)},
});
