import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {ANIMATION_CONFIG} from '@/screens/vendorPage/menu/model/constants';
import type {PageVendor} from '@/shop/useVendorOf';
import {wp} from '@/utils/sizing';

import {useShowProgress} from './SlidingBar';
import {useVendorFacts} from './vendorFacts';

type Props = {vendor: PageVendor; isTakeaway: boolean; isShown: boolean};

/** What an order here costs beyond its wares. It keeps its room while the details are on their way. */
export function InfoBar({vendor, isTakeaway, isShown}: Props) {
  const {theme} = useVerticalTheme();
  const {fee, minimum, distance} = useVendorFacts(vendor, isTakeaway);
  const facts = [fee, minimum, distance].filter(fact => fact.value);
  const progress = useShowProgress(
    isShown,
    ANIMATION_CONFIG.infoBar,
    ANIMATION_CONFIG.delay.infoBar,
  );
  const rising = useAnimatedStyle(() => ({
    opacity: progress.get(),
    zIndex: Math.round(progress.get()),
    transform: [{translateY: 2 * (1 - progress.get())}],
  }));
  return (
    <Animated.View style={[styles.bar, rising]}>
      {facts.map(({label, value}, index) => (
        <View
          key={label}
          accessible
          style={[styles.fact, index > 0 && styles.parted, {borderColor: theme.card}]}>
          <CustomText type="P2_BOLD" line={1} textAlign="center" color={theme.text.primary}>
            {value}
          </CustomText>
          <CustomText type="P4" line={1} textAlign="center" color={theme.text.secondary}>
            {label}
          </CustomText>
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', height: wp(40)},
  fact: {flex: 1, paddingHorizontal: wp(4)},
  parted: {borderStartWidth: 1},
});
