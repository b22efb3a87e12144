import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import type {InviteStep} from '@/records/invite';
import {hp, wp} from '@/utils/sizing';

import {RenderReferalStepContent} from './RenderReferalStepContent';

export function StepCard({step, position}: {step: InviteStep; position: number}) {
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <View style={styles.number}>
          <CustomText type="P2_BOLD" color={colors.white}>
            {position}
          </CustomText>
        </View>
        <CustomText
          type="P1_BOLD"
          color={colors.TextSelected}
          accessibilityRole="header"
          style={styles.label}>
          {step.label}
        </CustomText>
      </View>
      <RenderReferalStepContent step={step} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: hp(12),
    marginHorizontal: wp(16),
    padding: wp(16),
    borderRadius: wp(24),
    backgroundColor: colors.white,
  },
  heading: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(28),
    height: wp(28),
    borderRadius: wp(14),
    backgroundColor: colors.primary,
  },
  label: {flex: 1},
});
