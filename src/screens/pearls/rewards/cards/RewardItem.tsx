import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {PearlBenefit} from '@/records/pearls';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

import {BlurIcon} from './BlurIcon';

export const BENEFIT_ITEM_WIDTH = wp(126);

type Props = {item: PearlBenefit; onPress: () => void; upcomingLabel?: string};

/** A benefit of a tier. */
export function RewardItem({item, onPress, upcomingLabel}: Props) {
  const text = useText();
  const name = item.landing_name || item.name;
  const value = item.landing_value || item.value;
  const soon = upcomingLabel || 'Soon';
  const state = item.is_upcoming ? soon : item.is_locked ? text('locked', 'Locked') : value;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[name, state].filter(Boolean).join(', ')}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.card}>
      <View style={styles.top}>
        <Picture source={item.image} style={styles.picture} />
        {item.is_upcoming ? (
          <View style={styles.chip}>
            <CustomText
              type="AEONIK_BOLD"
              fontSize={wp(12)}
              lineHeight={wp(16)}
              color={colors.white}>
              {soon}
            </CustomText>
          </View>
        ) : item.is_locked ? (
          <BlurIcon transformX />
        ) : (
          <CustomText
            type="AEONIK_BOLD"
            fontSize={wp(20)}
            lineHeight={wp(24)}
            line={1}
            color={pearlsTheme.text}
            style={styles.value}>
            {value}
          </CustomText>
        )}
      </View>
      <CustomText
        type="AEONIK_MEDIUM"
        fontSize={wp(14)}
        line={2}
        color={item.is_locked ? 'rgba(0, 0, 0, 0.3)' : pearlsTheme.text}
        style={styles.name}>
        {name}
      </CustomText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    width: BENEFIT_ITEM_WIDTH,
    minHeight: hp(112),
    justifyContent: 'space-between',
    gap: wp(12),
    paddingTop: wp(4),
    paddingStart: wp(4),
    paddingEnd: wp(12),
    paddingBottom: wp(12),
    borderRadius: wp(28),
    backgroundColor: colors.white,
  },
  top: {flexDirection: 'row', alignItems: 'center', gap: hp(8)},
  picture: {
    width: wp(52),
    height: wp(52),
    borderRadius: wp(26),
    backgroundColor: pearlsTheme.border,
  },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: wp(6),
    borderWidth: 3,
    borderColor: colors.white,
    borderRadius: 100,
    backgroundColor: colors.primary_light,
    transform: [{translateX: isRTL() ? wp(34) : -wp(34)}],
  },
  value: {flexShrink: 1},
  name: {paddingHorizontal: wp(8)},
});
