import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {DiscountLabel as Discount} from '@/records/ride';
import {hp, normalize, wp} from '@/utils/sizing';

/** How far the card below it lies over the banner, so that its round corners show the colour. */
const COVERED = normalize(24);

/** What this ride saves. Stands right above a card with round corners, which covers its lower part. */
export function DiscountLabel({discount}: {discount: Discount | null}) {
  const text = useText();
  if (!discount) {
    return null;
  }
  const words = discount.text ?? text('ride_discount', '🥳 Hurray! You’re saving up to 10 QAR');
  return (
    <View style={[styles.banner, {backgroundColor: discount.bg_color || '#EFDAF5'}]}>
      <CustomText type="P3_BOLD" color={discount.text_color || colors.primary}>
        {words}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    marginBottom: -COVERED,
    paddingTop: hp(10),
    paddingBottom: hp(10) + COVERED,
    paddingHorizontal: wp(20),
    borderTopStartRadius: COVERED,
    borderTopEndRadius: COVERED,
  },
});
