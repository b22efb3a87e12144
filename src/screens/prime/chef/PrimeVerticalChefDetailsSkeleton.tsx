import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {useText} from '@/hooks/useText';
import {usePrimeTheme} from '@/screens/prime/usePrimeTheme';
import {hp, wp} from '@/utils/sizing';

import {CHEF_CARD} from './PrimeVendorCard';

export const HERO = {height: hp(375), radius: hp(24)};

export function PrimeVerticalChefDetailsSkeleton() {
  const text = useText();
  const {card: color} = usePrimeTheme();
  return (
    <View accessibilityRole="progressbar" aria-label={text('loading')} style={styles.page}>
      <Bone width="100%" height={HERO.height} radius={HERO.radius} color={color} />
      <View style={styles.row}>
        <View style={styles.title}>
          <Bone width="60%" height={hp(28)} color={color} />
          <Bone width="25%" height={hp(16)} color={color} />
        </View>
        <Bone width={hp(56)} height={hp(56)} color={color} />
      </View>
      <View style={styles.story}>
        <Bone width="100%" height={hp(14)} color={color} />
        <Bone width="95%" height={hp(14)} color={color} />
        <Bone width="75%" height={hp(14)} color={color} />
      </View>
      <View style={styles.row}>
        {[0, 1, 2].map(index => (
          <View key={index} style={styles.card}>
            <Bone width="100%" height={hp(124)} radius={hp(20)} color={color} />
            <Bone width="50%" height={hp(18)} color={color} />
            <Bone width="75%" height={hp(14)} color={color} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, gap: hp(24), overflow: 'hidden'},
  row: {flexDirection: 'row', gap: CHEF_CARD.gap, paddingHorizontal: wp(16)},
  title: {flex: 1, gap: hp(8)},
  story: {gap: hp(10), paddingHorizontal: wp(16)},
  card: {gap: hp(8), width: CHEF_CARD.width, height: CHEF_CARD.height},
});
