import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {PRIMARY} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import type {StampStickers} from './useVendorStamps';

type Props = {
  current: number;
  redeemAmount: number;
  readyToClaim?: boolean;
  stickers: StampStickers;
  variant?: 'modal' | 'list';
  showFreeStamp?: boolean;
};

const SIDES = {modal: {numbered: wp(74), free: wp(80)}, list: {numbered: wp(52), free: wp(56)}};

/** A stamp card: its numbered slots, and last the free drink. */
export function StampsRow({
  current,
  redeemAmount,
  readyToClaim = false,
  stickers,
  variant = 'modal',
  showFreeStamp = variant === 'modal',
}: Props) {
  const {colors} = useDesignSystem();
  const numbered = Math.max(redeemAmount, 1);
  const earned = readyToClaim ? numbered : Math.min(current, numbered);
  const looks = {
    free: {picture: stickers.free, ground: '#F3E8FF', color: PRIMARY},
    earned: {picture: stickers.active, ground: '#DBEAFE', color: '#1D59CB'},
    empty: {picture: stickers.inactive, ground: colors['surface/secondary'], color: '#B5AAC6'},
  };
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${earned}/${numbered}`}
      style={[
        styles.card,
        styles[variant],
        {backgroundColor: colors['surface/base'], borderColor: colors['border/subtle']},
      ]}>
      {Array.from({length: numbered + Number(showFreeStamp)}, (_, index) => {
        const isFree = index === numbered;
        const {picture, ground, color} =
          looks[isFree ? 'free' : index < earned ? 'earned' : 'empty'];
        const side = SIDES[variant][isFree ? 'free' : 'numbered'];
        return (
          <View
            key={index}
            style={[
              styles.slot,
              {width: side, height: side},
              !picture && {backgroundColor: ground},
            ]}>
            {picture ? (
              <Picture source={picture} resizeMode="contain" style={StyleSheet.absoluteFill} />
            ) : null}
            <CustomText
              type={isFree ? 'P2_BOLD' : variant === 'list' ? 'H4' : 'H2'}
              line={isFree ? 2 : 1}
              color={color}
              textAlign="center"
              style={styles.label}>
              {isFree ? stickers.freeDrinkLabel.replace(/\s+/g, '\n') : index + 1}
            </CustomText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    padding: wp(16),
    borderRadius: wp(24),
  },
  modal: {
    alignSelf: 'center',
    maxWidth: wp(300),
    minHeight: wp(190),
    boxShadow: '0 8px 32px rgba(124, 28, 218, 0.16)',
  },
  // Six slots fit into one line.
  list: {columnGap: wp(3), paddingHorizontal: wp(4), borderWidth: 1},
  slot: {alignItems: 'center', justifyContent: 'center', borderRadius: 100},
  label: {maxWidth: '72%'},
});
