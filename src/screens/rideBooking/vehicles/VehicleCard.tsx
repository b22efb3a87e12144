import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatMinutes} from '@/i18n/measures';
import {formatCurrency} from '@/i18n/money';
import type {RideQuote} from '@/records/ride';
import {hp, normalize, wp} from '@/utils/sizing';

export const CARD = {width: wp(132), height: hp(176), radius: normalize(16)};

export const vehicleName = ({vehicleName: english, vehicleNameAr}: RideQuote) =>
  (isRTL() && vehicleNameAr) || english;

type Props = {quote: RideQuote; isChosen: boolean; onChoose: (quote: RideQuote) => void};

export function VehicleCard({quote, isChosen, onChoose}: Props) {
  const text = useText();
  const {enabled, eta, capacity, currency} = quote;
  const ink = isChosen ? colors.white : colors.TextSelected;
  const faint = isChosen ? colors.white : colors.TextUnselected;
  /** Some fares are words, such as a range. */
  const price = (fare: RideQuote['displayFare'] = '') => {
    if (fare === '') {
      return '';
    }
    return Number.isNaN(Number(fare))
      ? `${fare} ${currency}`
      : formatCurrency(Number(fare), currency, {codeLast: true});
  };
  const wait = eta === undefined ? '' : formatMinutes(eta, text('Mins', 'mins'));
  const badge = enabled ? wait : text('not_available', 'not available');

  const press = () => {
    haptic(enabled ? 'impactMedium' : 'notificationError');
    if (enabled) {
      onChoose(quote);
    }
  };
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      aria-disabled={!enabled}
      accessibilityLabel={[vehicleName(quote), badge, price(quote.displayFare)]
        .filter(Boolean)
        .join(', ')}
      onPress={press}
      style={[styles.card, isChosen && styles.chosen, !enabled && styles.unavailable]}>
      <View style={[styles.badge, badge === '' && styles.empty]}>
        <CustomText type="P4" line={1} color={colors.TextSelected}>
          {badge}
        </CustomText>
      </View>
      <Picture source={quote.imageUrl} resizeMode="contain" style={styles.picture} />
      <View style={styles.row}>
        <CustomText type="P2_BOLD" line={1} color={ink} style={styles.name}>
          {vehicleName(quote)}
        </CustomText>
        {capacity !== undefined && (
          <>
            <Icon name="ri-user-line" size={wp(14)} color={faint} />
            <CustomText type="P3" color={faint}>
              {capacity}
            </CustomText>
          </>
        )}
      </View>
      <CustomText type="P1_SB" line={1} color={ink}>
        {price(quote.displayFare)}
      </CustomText>
      {Boolean(quote.totalFare) && Number(quote.totalFare) !== 0 && (
        <CustomText type="P3" del line={1} color={faint}>
          {price(quote.totalFare)}
        </CustomText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD.width,
    minHeight: CARD.height,
    padding: wp(12),
    borderRadius: CARD.radius,
    backgroundColor: colors.background,
  },
  chosen: {backgroundColor: colors.primary},
  unavailable: {opacity: 0.5},
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: wp(8),
    paddingVertical: hp(2),
    borderRadius: 99,
    backgroundColor: colors.white,
  },
  // It keeps its line, so that the cards stand alike.
  empty: {opacity: 0},
  picture: {alignSelf: 'center', width: wp(88), height: hp(64), marginVertical: hp(4)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  name: {flexShrink: 1, marginEnd: wp(4)},
});
