import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {glyphNamed} from '@/components/glyphs';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {Fare} from '@/records/flight';
import {hp, normalize, SCREEN_WIDTH, wp} from '@/utils/sizing';

/** For the rows whose own icon the app does not have. */
const ICONS: Partial<Record<string, string>> = {
  cabin: 'backpack',
  check_in: 'luggage',
  baggage: 'luggage',
  meal: 'restaurant-line',
  change: 'event-repeat',
  refund: 'cash-line',
};

const iconOf = ({icon = '', type = ''}: Fare['info'][number]) =>
  [icon, ICONS[icon], ICONS[type]].find(name => name && glyphNamed(name)) ?? 'information-line';

type Props = {
  fare: Fare;
  /** That of the offer, for a fare without one. */
  price?: Fare['price'];
  isReturn: boolean;
  /** It takes the width of the sheet. */
  isOnly: boolean;
  disabled: boolean;
  onSelect: () => void;
};

/** What one fare includes, and what it costs everybody. */
export function FareCard({fare, price, isReturn, isOnly, disabled, onSelect}: Props) {
  const text = useText();
  const {title, info} = fare;
  return (
    <View style={[styles.card, isOnly && styles.wide]}>
      <CustomText type="H4" line={2} color={colors.TextSelected}>
        {title || text('flights_economy_class', 'Economy Class')}
      </CustomText>
      <View style={styles.rows}>
        {info.map(row => (
          <View key={row.text} style={styles.row}>
            <Icon name={iconOf(row)} size={wp(20)} color={colors.TextUnselected} />
            <CustomText type="P2" color={colors.TextSelected} style={styles.words}>
              {row.text}
            </CustomText>
          </View>
        ))}
      </View>
      <View>
        <CustomText type="H3" line={1} color={colors.TextSelected}>
          {price?.amount
            ? formatCurrency(Math.round(price.amount), price.currency)
            : text('flights_na', 'N/A')}
        </CustomText>
        <CustomText type="P3" color={colors.TextUnselected}>
          {isReturn
            ? text(
                'flights_total_for_round_trip_taxes_and_fees_included',
                'Total for the round trip, taxes and fees included',
              )
            : text('flights_total_one_way', 'Total for everybody, taxes and fees included')}
        </CustomText>
      </View>
      <ButtonV2 size="medium" disabled={disabled} onPress={onSelect}>
        {text('flights_select_this_fare', 'Select this fare')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: hp(16),
    width: wp(252),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  wide: {width: SCREEN_WIDTH - 2 * wp(16)},
  rows: {flexGrow: 1, gap: hp(10)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  words: {flex: 1},
});
