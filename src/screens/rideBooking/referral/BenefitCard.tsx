import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import type {ReferralStep} from '@/records/ride';
import {hp, normalize, wp} from '@/utils/sizing';

/** What one of the two friends gets. */
export const BenefitCard = ({
  title,
  subtitle,
  validity,
}: Pick<ReferralStep, 'title' | 'subtitle' | 'validity'>) => (
  <Card style={styles.card}>
    <CustomText type="P1_SB" accessibilityRole="header" color={colors.TextSelected}>
      {title}
    </CustomText>
    <View style={styles.row}>
      <View style={styles.tile}>
        <Icon name="ri-gift-line" size={20} />
      </View>
      <View style={styles.words}>
        <CustomText type="P2_BOLD" color={colors.TextSelected}>
          {subtitle}
        </CustomText>
        <CustomText type="P3" color={colors.TextUnselected}>
          {validity}
        </CustomText>
      </View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: {gap: hp(12)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(44),
    height: wp(44),
    borderRadius: normalize(14),
    backgroundColor: colors.background,
  },
  words: {flex: 1, gap: 2},
});
