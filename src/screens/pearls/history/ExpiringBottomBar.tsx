import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {shadows} from '@/components/theme/shadows';
import {useText} from '@/hooks/useText';
import {spaceSeparated} from '@/i18n/money';
import type {PearlsHistory} from '@/records/pearlsClub';
import {Fire} from '@/screens/pearls/look/Fire';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {wp} from '@/utils/sizing';

import {useFade} from './useFade';

export const HIDE_OFFSET = wp(72);

type Props = {
  visible: boolean;
  expiring: PearlsHistory['expiring'];
  pearlIconUri?: string;
  bottomInset: number;
};

/** Warns of pearls that are about to expire. */
export function ExpiringBottomBar({visible, expiring, pearlIconUri, bottomInset}: Props) {
  const text = useText();
  const fade = useFade(visible, HIDE_OFFSET);
  const {value = 0, subtitle, days_until_expiry: days} = expiring ?? {};
  const count = text('pearls_count', `{count} ${text('pearls', 'Pearls')}`).replace(
    '{count}',
    spaceSeparated(Math.abs(value)),
  );
  const inDays =
    days === 1
      ? text('expiring_in_1_day', 'Expiring in 1 day')
      : text('expiring_in_days', 'Expiring in {days} days').replace('{days}', String(days));
  return (
    <Animated.View
      aria-hidden={!visible}
      pointerEvents={visible ? 'auto' : 'none'}
      style={[styles.bar, {paddingBottom: Math.max(bottomInset, wp(8))}, fade]}>
      <View style={styles.marks}>
        <View style={[styles.circle, styles.flame]}>
          <Fire fill={pearlsTheme.text_on_dark} width={wp(18)} height={wp(18)} />
        </View>
        {pearlIconUri ? (
          <Picture source={pearlIconUri} style={[styles.circle, styles.pearl]} />
        ) : null}
      </View>
      <CustomText type="P1_MEDIUM" textAlign="center" color={pearlsTheme.text} style={styles.words}>
        <CustomText type="P1_BOLD" color={pearlsTheme.text}>
          {count}
        </CustomText>{' '}
        {subtitle || (days === undefined ? '' : inDays)}
      </CustomText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    paddingTop: wp(12),
    paddingHorizontal: wp(16),
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: pearlsTheme.surface,
    ...shadows.footer,
  },
  marks: {flexDirection: 'row'},
  circle: {width: wp(32), height: wp(32), borderRadius: wp(16)},
  flame: {
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: pearlsTheme.text,
  },
  pearl: {marginStart: -wp(9)},
  words: {flexShrink: 1},
});
