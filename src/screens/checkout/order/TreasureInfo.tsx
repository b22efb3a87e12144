import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useAppSelector} from '@/store/hooks';
import {selectCurrentDiscountLevel} from '@/store/treasure/discountLevel';
import {wp} from '@/utils/sizing';

type Props = {trial_banner?: string; isCart?: boolean};

/** A strip that names the treasure level which the cart has reached. */
export function TreasureInfo({trial_banner, isCart = false}: Props) {
  const header = useAppSelector(state => selectCurrentDiscountLevel(state)?.header) || trial_banner;
  return header ? (
    <View style={[styles.strip, isCart && styles.rounded]}>
      <CustomText type="P3_BOLD" color={colors.primary} textAlign="center" line={1}>
        {header}
      </CustomText>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  strip: {
    justifyContent: 'center',
    height: wp(36),
    paddingHorizontal: wp(16),
    borderTopStartRadius: wp(16),
    borderTopEndRadius: wp(16),
    backgroundColor: '#EFDAF5',
  },
  rounded: {borderRadius: wp(16)},
});
