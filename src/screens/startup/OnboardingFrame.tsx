import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageHeading} from '@/components/headers/PageHeading';
import {SafeAreaLayout} from '@/components/SafeAreaLayout';
import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

type Props = {
  illustration: ReactNode;
  title: string;
  description: string;
  /** The choices. */
  children: ReactNode;
};

const GRADIENT = ['#9719B9', '#FFE9F0'] as const;

/** A first-run question: its picture above, and a card with the choices. */
export function OnboardingFrame({illustration, title, description, children}: Props) {
  return (
    <Gradient colors={GRADIENT} style={styles.page}>
      <FocusedStatusBar barStyle="light-content" />
      <SafeAreaLayout containerSyles={styles.area}>
        <View style={styles.illustration}>{illustration}</View>
        <View style={styles.card}>
          <View style={styles.texts}>
            <PageHeading type="H1" color={colors.TextSelected}>
              {title}
            </PageHeading>
            <CustomText type="P2_MEDIUM" color={colors.TextUnselected}>
              {description}
            </CustomText>
          </View>
          {children}
        </View>
      </SafeAreaLayout>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  area: {flex: 1, alignItems: 'center', backgroundColor: colors.transparent},
  illustration: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  card: {
    width: '90%',
    marginBottom: hp(24),
    padding: wp(24),
    gap: hp(20),
    borderRadius: 32,
    backgroundColor: colors.white,
  },
  texts: {gap: hp(8)},
});
