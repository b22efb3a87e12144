import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {roundToCents} from '@/i18n/money';
import type {EventTickets} from '@/records/event';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

type Props = {booking: EventTickets};

/** What a booking cost, with its receipt. */
export function PaidPrice({booking: {event, paid_amount: total, receipt}}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter(receipt[0]?.currency_code);
  const [isOpen, setOpen] = useState(false);
  const title = text('event_total_paid', 'Total paid');
  const rest = restOf(total, receipt);
  if (total === undefined && receipt.length === 0) {
    return null;
  }
  return (
    <>
      <Card>
        <OptionRow
          icon="file-text-line"
          title={title}
          subtitle={total === undefined ? undefined : currency(total, {cents: true})}
          value={text('Show_details', 'Show details')}
          onPress={() => {
            AnalyticService.recordEvent('ticket_event_paid_price_details', null, {
              'Screen Name': 'Event Booking',
              ticket_event_booking_id: event.id,
            });
            setOpen(true);
          }}
        />
      </Card>
      <Sheet
        isOpen={isOpen}
        title={text('event_receipt', 'Receipt')}
        onClose={() => setOpen(false)}>
        <SheetBody>
          {receipt.map((line, index) => (
            <ReceiptLine key={`${line.ticket_id}-${index}`} line={line} />
          ))}
          {rest !== 0 && (
            <View style={styles.row}>
              <CustomText type="P2_MEDIUM">
                {text('event_receipt_rest', 'Discounts and fees')}
              </CustomText>
              <CustomText type="P2_MEDIUM">{currency(rest, TRAILING)}</CustomText>
            </View>
          )}
          {total !== undefined && (
            <View style={[styles.row, styles.total]}>
              <CustomText type="P1_MEDIUM">{title}</CustomText>
              <CustomText type="P1_MEDIUM">{currency(total, TRAILING)}</CustomText>
            </View>
          )}
        </SheetBody>
      </Sheet>
    </>
  );
}

const TRAILING = {cents: 'ifAny', codeLast: true} as const;

/** What vouchers and a courier have changed: the lines name the tickets alone. 0 while a price is not known. */
function restOf(total: number | undefined, receipt: EventTickets['receipt']) {
  const prices = receipt.map(({total_price}) => total_price).filter(price => price !== undefined);
  return total === undefined || prices.length === 0 || prices.length < receipt.length
    ? 0
    : roundToCents(total - prices.reduce((sum, price) => sum + price, 0));
}

/** Less than this is rounding, not an offer. */
const LEAST_SAVING = 0.001;

function ReceiptLine({line}: {line: EventTickets['receipt'][number]}) {
  const text = useText();
  const {ticket_category, quantity = 0, original_price: full, total_price: paid = full} = line;
  const {currency} = useCurrencyFormatter(line.currency_code);
  const money = (amount: number) => currency(amount, TRAILING);
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <CustomText type="P2_MEDIUM" line={2}>
          {ticket_category || '—'}
        </CustomText>
        <CustomText type="P3" color={colors.TextUnselected}>
          {`x${quantity} ${quantity === 1 ? text('ticket', 'Ticket') : text('tickets', 'Tickets')}`}
        </CustomText>
      </View>
      <View style={styles.end}>
        {paid !== undefined && <CustomText type="P2_MEDIUM">{money(paid)}</CustomText>}
        {full !== undefined && paid !== undefined && full - paid > LEAST_SAVING && (
          <CustomText type="P3" del color={colors.TextUnselected}>
            {money(full)}
          </CustomText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(12)},
  name: {flex: 1},
  end: {alignItems: 'flex-end'},
  total: {paddingTop: wp(12), borderTopWidth: 1, borderTopColor: colors.border},
});
