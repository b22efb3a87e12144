import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import type {PearlIntro} from '@/records/pearlsClub';
import {resolveLabel} from '@/screens/pearls/join/resolveLabel';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {wp} from '@/utils/sizing';

export function BenefitRow({item}: {item: NonNullable<PearlIntro['features']>[number]}) {
  return (
    <View style={styles.row}>
      <Picture source={item.icon} resizeMode="contain" style={styles.icon} />
      <View style={styles.words}>
        <CustomText type="P1_MEDIUM" style={styles.title}>
          {resolveLabel(item.title)}
        </CustomText>
        <CustomText type="P3" style={styles.subtitle}>
          {resolveLabel(item.subtitle)}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  icon: {width: wp(40), height: wp(40)},
  words: {flex: 1},
  title: {fontSize: wp(16), lineHeight: wp(20), color: pearlsTheme.text_on_dark},
  subtitle: {fontSize: wp(12), lineHeight: wp(16), color: pearlsTheme.benefit_subtitle},
});
