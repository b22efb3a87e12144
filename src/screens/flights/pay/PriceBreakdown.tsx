import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import type {FlightBooking} from '@/records/flight';
import {LEGS, type LegKey} from '@/screens/flights/extras/extrasChoice';
import {wp} from '@/utils/sizing';

import {EditableExtrasLeg} from './EditableExtrasLeg';
import type {ExtrasEdit} from './useExtrasEdit';

type Priced = Pick<FlightBooking, 'price_lines' | 'extras_lines'>;

type Props = {
  priced: Priced;
  total: number;
  currency?: string;
  /** Without it the booking is over, and only shows. */
  edit?: ExtrasEdit;
};

type LineProps = {title: string; detail?: string; amount: string};

const Line = ({title, detail, amount}: LineProps) => (
  <View style={styles.line}>
    <View style={styles.words}>
      <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
        {title}
      </CustomText>
      {detail ? (
        <CustomText type="P3" color={colors.TextUnselected}>
          {detail}
        </CustomText>
      ) : null}
    </View>
    <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
      {amount}
    </CustomText>
  </View>
);

/** What the trip costs: the fare, the extras of each way, and the sum. */
export function PriceBreakdown({priced, total, currency, edit}: Props) {
  const text = useText();
  const formatter = useCurrencyFormatter(currency);
  const money = (amount?: number) =>
    amount === undefined ? '' : formatter.currency(amount, {cents: true});
  const titles = {
    departure: text('flights_departure_extras', 'Extras on the way there'),
    return: text('flights_return_extras', 'Extras on the way back'),
  };
  const linesOf = (leg: LegKey) =>
    priced.extras_lines?.[leg].map((line, at) => (
      <Line
        // oxlint-disable-next-line react/no-array-index-key -- two passengers may take the same
        key={at}
        title={line.description}
        detail={line.passenger_name}
        amount={line.amount === undefined ? '' : inOrder(`+ ${money(line.amount)}`)}
      />
    )) ?? [];

  return (
    <Card title={text('flights_price_details', 'Price details')}>
      {priced.price_lines.map(({title, amount}) => (
        <Line key={title} title={title} amount={money(amount)} />
      ))}
      {LEGS.map(leg => {
        const lines = linesOf(leg);
        if (edit) {
          return (
            <EditableExtrasLeg key={leg} leg={leg} title={titles[leg]} edit={edit} lines={lines} />
          );
        }
        return (
          lines.length > 0 && (
            <View key={leg} style={styles.leg}>
              <CustomText type="P2_BOLD" color={colors.TextSelected}>
                {titles[leg]}
              </CustomText>
              {lines}
            </View>
          )
        );
      })}
      <View style={[styles.line, styles.leg]}>
        <CustomText type="H4" color={colors.TextSelected}>
          {text('Total_in_track', 'Total')}
        </CustomText>
        <CustomText type="H4" color={colors.TextSelected} testID="flight_total">
          {money(total)}
        </CustomText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(12)},
  words: {flex: 1, gap: 2},
  leg: {gap: wp(8), paddingTop: wp(12), borderTopWidth: 1, borderTopColor: colors.background},
});
