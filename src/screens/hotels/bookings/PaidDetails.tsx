import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {RichText} from '@/components/richText/RichText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import {formatCurrency, formatNumber} from '@/i18n/money';
import type {HotelBooking} from '@/records/hotel';
import {CancellationRows} from '@/screens/hotels/rooms/CancellationRows';
import {wp} from '@/utils/sizing';

import {Fact} from './Fact';

type Props = {booking: HotelBooking};

/** A booking that names no currency may have been paid in any. */
const paidIn = (currency?: string) => (amount: number) =>
  currency ? formatCurrency(amount, currency) : formatNumber(amount);

export function PricingDetails({booking}: Props) {
  const text = useText();
  const {baseRate, totalRate, taxAndFess, currency, currencyCode} = booking;
  const money = paidIn(currency);
  const whole = (amount: number) => money(Math.floor(amount));
  return (
    <Card title={text('pricing_information', 'Pricing Information')}>
      <View style={styles.prices}>
        <Fact
          label={text('base_rate', 'Base Rate')}
          value={
            baseRate === undefined
              ? ''
              : [whole(baseRate), currencyCode && `(${currencyCode})`].filter(Boolean).join(' ')
          }
        />
        {totalRate !== undefined && (
          <View style={styles.total}>
            <CustomText type="P3" color={colors.TextUnselected}>
              {text('total_rate', 'Total Rate')}
            </CustomText>
            <CustomText type="H3" color={colors.TextSelected}>
              {whole(totalRate)}
            </CustomText>
            {taxAndFess !== undefined && (
              <CustomText type="P3" color={colors.TextUnselected}>
                {`${text('tax_and_fees', 'Tax & Fees')} ${typeof taxAndFess === 'number' ? money(taxAndFess) : taxAndFess}`}
              </CustomText>
            )}
          </View>
        )}
      </View>
    </Card>
  );
}

export function CustomerDetail({booking: {customer, contactInfo}}: Props) {
  const text = useText();
  const {title, first, last} = customer?.name ?? {};
  return (
    <Card title={text('customer_details', 'Customer Details')}>
      <Fact label={text('name', 'Name')} value={[title, first, last].filter(Boolean).join(' ')} />
      <Fact label={text('Email_Optional', 'Email')} value={contactInfo?.email} />
      <Fact
        label={text('phone', 'Phone')}
        value={contactInfo?.phoneNumber && inOrder(contactInfo.phoneNumber)}
      />
    </Card>
  );
}

/** What holds for each room, and what a cancellation costs. */
export function PolicyDetails({booking: {rates, currency}}: Props) {
  const text = useText();
  if (rates.length === 0) {
    return null;
  }
  const rules = rates.map(({cancellationPolicies}) => ({
    rules: cancellationPolicies.flatMap(policy => policy.rules),
  }));
  return (
    <Card title={text('policies', 'Policies')}>
      {rates.map(({policies}, index) => (
        <View key={index} style={styles.room}>
          <CustomText type="P2_BOLD" color={colors.TextSelected}>
            {`${text('room', 'Room')} ${index + 1}`}
          </CustomText>
          {policies.map((policy, position) => (
            <RichText key={position} html={policy.text} />
          ))}
        </View>
      ))}
      {rules.some(room => room.rules.length > 0) && (
        <>
          <CustomText type="P2_BOLD" color={colors.TextUnselected}>
            {text('cancellation_policies', 'Cancellation Policies')}
          </CustomText>
          <CancellationRows policies={rules} money={paidIn(currency)} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  prices: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(16)},
  total: {alignItems: 'flex-end', flexShrink: 1},
  room: {gap: wp(6)},
});
