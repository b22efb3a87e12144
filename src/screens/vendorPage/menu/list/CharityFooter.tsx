import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useRouteVendorId} from '@/shop/useVendorOf';
import {selectVendorPageField} from '@/store/cart/openVendor';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

/** The numbered steps below a charity's menu. The page empties their record when it closes. */
export function CharityFooter() {
  const vendorId = useRouteVendorId();
  const {title, steps = []} =
    useAppSelector(state => selectVendorPageField(state, vendorId, 'bottomDetails')) ?? {};
  if (!title && steps.length === 0) {
    return null;
  }
  return (
    <View style={styles.card}>
      <CustomText type="H4" accessibilityRole="header">
        {title}
      </CustomText>
      {steps.map((step, index) => (
        <View key={index} style={styles.step}>
          <View style={styles.badge}>
            <CustomText type="H3" color={colors.button}>
              {index + 1}
            </CustomText>
          </View>
          <CustomText type="P1_MEDIUM" style={styles.words}>
            {step}
          </CustomText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: wp(20),
    marginTop: wp(8),
    padding: wp(16),
    borderRadius: wp(24),
    backgroundColor: colors.white,
  },
  step: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(40),
    height: wp(40),
    borderRadius: wp(20),
    backgroundColor: colors.ListItemBG,
  },
  words: {flex: 1},
});
