import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {BoatBooking} from '@/records/boat';
import {wp} from '@/utils/sizing';

type Props = {
  title: string;
  boatName: string;
  boatPrice?: number;
  boatCurrency: string;
  addonsList: BoatBooking['addons'];
  totalPrice?: number;
  status?: string;
  statusColor?: string;
};

/** What a boat trip costs: the boat, each add-on, and the sum. */
export function BookingSummary({boatCurrency, addonsList, ...props}: Props) {
  const text = useText();
  const money = (amount?: number, currency = boatCurrency) =>
    amount === undefined ? '' : formatCurrency(amount, currency);
  return (
    <Card
      title={props.title}
      end={
        props.status ? (
          <Tag label={props.status} color={colors.white} backgroundColor={props.statusColor} />
        ) : undefined
      }>
      <View style={styles.row}>
        <CustomText type="P2_MEDIUM" style={styles.name}>
          {props.boatName}
        </CustomText>
        <CustomText type="P2_MEDIUM">{money(props.boatPrice)}</CustomText>
      </View>
      {addonsList.map(({id, name, description, currency, price}, index) => (
        <View key={id ?? index} style={styles.row}>
          <CustomText type="P2" style={styles.name}>
            {name}{' '}
            <CustomText type="P2" color={colors.TextUnselected}>
              {description}
            </CustomText>
          </CustomText>
          <CustomText type="P2">{money(price, currency || boatCurrency)}</CustomText>
        </View>
      ))}
      {props.totalPrice !== undefined && (
        <View style={styles.row}>
          <CustomText type="H4">{text('Total_in_track', 'Total')}</CustomText>
          <CustomText type="H4">{money(props.totalPrice)}</CustomText>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(12)},
  name: {flex: 1},
});
