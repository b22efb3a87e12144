import {useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {copyText} from '@/device/clipboard';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Card} from '@/records/common';
import type {PromoLabel} from '@/records/vendorPage';
import {wp} from '@/utils/sizing';

import {getColorAndIcons} from './getColorAndIcons';

type OnGround = {isTreasure: boolean};

const TREASURE_EMOJI: Partial<Record<string, string>> = {
  minSpending: '💸',
  maxSavings: '💰',
  validity: '⏳',
};

function InfoCell({row, isTreasure}: OnGround & {row: PromoLabel['info'][number]}) {
  const {IconBG, IconComponent} = getColorAndIcons(row.type, wp(24));
  return (
    <View style={styles.cell}>
      {isTreasure ? (
        <CustomText aria-hidden fontSize={20}>
          {TREASURE_EMOJI[row.type]}
        </CustomText>
      ) : (
        <View style={[styles.circle, {backgroundColor: IconBG}]}>{IconComponent}</View>
      )}
      <CustomText
        type="P3"
        textAlign="center"
        color={isTreasure ? 'white' : colors.secondary.light}>
        {row.text}
      </CustomText>
      <CustomText
        type="P2_BOLD"
        textAlign="center"
        color={isTreasure ? 'rgba(255, 255, 255, 0.4)' : 'black'}>
        {row.value}
      </CustomText>
    </View>
  );
}

/** The treasure's gradient would swallow the usual colours. */
function Terms({terms, isTreasure}: OnGround & {terms: Card}) {
  const [isUnfolded, setUnfolded] = useState(false);
  const ink = (usual: string) => (isTreasure ? 'white' : usual);
  return isUnfolded ? (
    <View style={styles.terms}>
      <CustomText type="P2_SB" color={ink('black')}>
        {terms.title}
      </CustomText>
      <CustomText type="P3_SB" color={ink(colors.secondary.light)}>
        {terms.description}
      </CustomText>
    </View>
  ) : (
    <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={() => setUnfolded(true)}>
      <CustomText
        type="P2_MEDIUM"
        textAlign="center"
        color={ink(colors.primary)}
        style={styles.link}>
        {terms.title}
      </CustomText>
    </TouchableOpacity>
  );
}

/** What both layouts of a label's sheet hold: its conditions, its terms and its code. */
export function PromoDetails({
  label: {info, termsAndConditions, voucherCode},
  isTreasure,
  onCopied,
}: OnGround & {label: PromoLabel; onCopied: () => void}) {
  const text = useText();
  return (
    <>
      <View style={styles.grid}>
        {info.map((row, index) =>
          row.value ? <InfoCell key={index} row={row} isTreasure={isTreasure} /> : null,
        )}
      </View>
      {termsAndConditions && <Terms terms={termsAndConditions} isTreasure={isTreasure} />}
      {voucherCode ? (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          style={styles.voucher}
          onPress={() => {
            haptic('impactLight');
            void copyText(voucherCode);
            onCopied();
          }}>
          <CustomText type="P1_MEDIUM" color="white">
            {text('copy_code', 'Copy code')}
          </CustomText>
          <CustomText type="P1_BOLD" color="white">
            {voucherCode}
          </CustomText>
        </TouchableOpacity>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: wp(12)},
  cell: {width: '33%', alignItems: 'center', gap: wp(4)},
  circle: {
    width: wp(36),
    height: wp(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(18),
  },
  terms: {gap: wp(4), paddingHorizontal: wp(4)},
  link: {textDecorationLine: 'underline'},
  voucher: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: wp(52),
    paddingHorizontal: wp(16),
    borderRadius: 12,
    backgroundColor: colors.primary,
  },
});
