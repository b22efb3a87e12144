import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {leftToRight} from '@/i18n/bidi';
import {formatNumber} from '@/i18n/money';
import type {BillRow} from '@/records/verify';
import {useAmountText} from '@/screens/checkout/shared/sections/parts/useAmountText';
import {findCurrentTier} from '@/screens/pearls/shared/pearlFigures';
import {useLoyaltyExperiment} from '@/screens/pearls/shared/useLoyaltyExperiment';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';

import {filterPearlCheckoutItems, isPearlsSummaryId} from './earnRows';

type Props = {items: readonly BillRow[]; inline?: boolean};

/** The pearls and the cashback that an order earns: as a card, or `inline` among a bill's rows. */
export default function PearlsPoints({items, inline = false}: Props) {
  const amountText = useAmountText();
  const tierImage = useAppSelector(
    state => findCurrentTier(selectPearlsTiers(state), selectPearlLoyaltyData(state))?.image,
  );
  const earned = filterPearlCheckoutItems(items);
  const seesPearls = useLoyaltyExperiment(earned.some(({id}) => isPearlsSummaryId(id)));
  const rows = earned.filter(({id}) => seesPearls || !isPearlsSummaryId(id));
  if (rows.length === 0) {
    return null;
  }
  const size = inline ? 16 : 20;
  const color = inline ? colors.TextUnselected : undefined;
  return (
    <View style={inline ? styles.inline : styles.card}>
      {rows.map(({id, label, value}, index) => {
        const isPearls = isPearlsSummaryId(id);
        return (
          <View
            key={`${id}-${index}`}
            style={[styles.row, !inline && styles.cardRow, !inline && index > 0 && styles.ruled]}>
            <CustomText type="P2" color={color} style={styles.label}>
              {label || id}
            </CustomText>
            <CustomText type="P2_MEDIUM" color={color}>
              {isPearls ? leftToRight(`+${formatNumber(value)}`) : amountText(value)}
            </CustomText>
            {!isPearls && <Icon name="hand-coin" size={size} color={colors.primary} />}
            {isPearls && tierImage ? (
              <Picture source={tierImage} style={{width: size, height: size}} />
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  inline: {gap: 12},
  card: {paddingHorizontal: 16, borderRadius: 24, backgroundColor: colors.white},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  cardRow: {paddingVertical: 14},
  ruled: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border},
  label: {flex: 1},
});
