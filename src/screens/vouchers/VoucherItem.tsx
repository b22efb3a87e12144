import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {glyphNamed} from '@/components/glyphs';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import type {VoucherEntry} from '@/records/voucher';
import {hp, wp} from '@/utils/sizing';

import {WALLET_CODE} from './walletCodeEntry';

type Props = {entry: VoucherEntry; onOpen: (entry: VoucherEntry) => void};

export function VoucherItem({entry, onOpen}: Props) {
  const {type, title, message, display_details, isEnabled, iconName, navigateTo} = entry;
  return (
    <Pressable
      accessibilityRole={navigateTo && 'button'}
      disabled={!isEnabled || !navigateTo}
      onPress={() => onOpen(entry)}
      style={[styles.row, type !== WALLET_CODE && styles.divided, !isEnabled && styles.faded]}>
      <View style={styles.circle}>
        <Icon
          name={iconName && glyphNamed(iconName) ? iconName : 'coupon-line'}
          size={wp(24)}
          color={colors.primary}
        />
      </View>
      <View style={styles.lines}>
        <CustomText type="P1_BOLD" color={colors.TextSelected}>
          {title}
        </CustomText>
        {message ? (
          <CustomText type="P2" color={colors.TextSelected}>
            {message}
          </CustomText>
        ) : null}
        {display_details ? (
          <CustomText type="P3" color={colors.TextUnselected}>
            {display_details}
          </CustomText>
        ) : null}
      </View>
      {navigateTo && (
        <Icon
          name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
          color={colors.TextUnselected}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    marginHorizontal: wp(16),
    paddingVertical: hp(16),
  },
  divided: {borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.border},
  faded: {opacity: 0.5},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(48),
    height: wp(48),
    borderRadius: wp(24),
    backgroundColor: colors.background,
  },
  lines: {flex: 1, gap: hp(2)},
});
