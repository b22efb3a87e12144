import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {leftToRight} from '@/i18n/bidi';
import type {SummaryRow} from '@/records/orderTrack';
import {CashbackIcon} from '@/shop/pearls/CashbackIcon';
import {useLoyaltyExperiment} from '@/shop/pearls/useLoyaltyExperiment';
import {useTierImage} from '@/shop/pearls/useTierImage';
import {useAppSelector} from '@/store/hooks';

import {filterPearlCheckoutItems, formatValue, isPearlsSummaryId} from './earnRows';

type Props = {items?: readonly SummaryRow[]; inline?: boolean};

/** The pearls and the cashback of a bill, as a card or as lines below the bill. */
export default function PearlsPoints({items, inline = false}: Props) {
  const currency = useAppSelector(state => state.splash.splashData.currency);
  const tierImage = useTierImage();
  const earned = filterPearlCheckoutItems(items);
  const seesPearls = useLoyaltyExperiment(earned.some(({id}) => isPearlsSummaryId(id)));
  const rows = earned.filter(({id}) => seesPearls || !isPearlsSummaryId(id));
  if (rows.length === 0) {
    return null;
  }

  const size = inline ? 16 : 20;
  const color = inline ? colors.app.pearls.text_secondary : colors.app.pearls.text;
  return (
    <View style={inline ? styles.lines : styles.card}>
      {rows.map((row, index) => (
        <View
          key={`${row.id}-${index}`}
          style={[styles.row, !inline && styles.cardRow, !inline && index > 0 && styles.divided]}>
          <CustomText
            type="P2"
            color={color}
            textAlign={!inline && isRTL() ? 'right' : 'left'}
            style={styles.caption}>
            {row.label || row.id}
          </CustomText>
          <CustomText type="P2_MEDIUM" color={color}>
            {leftToRight(formatValue(row, currency) ?? '')}
          </CustomText>
          {!isPearlsSummaryId(row.id) ? (
            <CashbackIcon size={size} />
          ) : tierImage ? (
            <Picture source={tierImage} resizeMode="contain" style={{width: size, height: size}} />
          ) : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: {gap: 8},
  card: {paddingHorizontal: 16, borderRadius: 24, backgroundColor: colors.white},
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  // The card reads from the left in both languages.
  cardRow: {flexDirection: isRTL() ? 'row-reverse' : 'row', paddingVertical: 14},
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.border},
  caption: {flex: 1},
});
