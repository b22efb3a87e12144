import {Sideways} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

/** The verticals whose orders count. */
export function PlatformHorizontal() {
  const text = useText();
  const verticals = useAppSelector(state => state.home.gift_info?.supported_platforms_section);
  return (
    <View style={styles.card}>
      <CustomText type="H5" accessibilityRole="header" style={styles.title}>
        {text('order_from', 'Order From')}
      </CustomText>
      <Sideways contentContainerStyle={styles.row}>
        {verticals?.map(({image, name}, index) => (
          <View key={index} style={styles.vertical}>
            <Picture source={image} resizeMode="contain" style={styles.logo} />
            <CustomText type="P3_MEDIUM" line={1}>
              {name}
            </CustomText>
          </View>
        ))}
      </Sideways>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: wp(8), paddingVertical: wp(16), borderRadius: wp(24), backgroundColor: WHITE},
  title: {marginHorizontal: wp(16)},
  row: {gap: wp(8), paddingHorizontal: wp(16)},
  vertical: {alignItems: 'center', gap: wp(4), width: wp(80)},
  logo: {width: wp(52), height: wp(52)},
});
