import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {ExpandableText} from '@/components/ExpandableText';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {EventTicketItem} from '@/records/event';
import {TicketAvailabilityAlert} from '@/screens/events/pieces/EventDetailsCard';
import {EventPrice} from '@/screens/events/pieces/EventPrice';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {shouldShowAddonValidation} from './ticketRules';
import {TicketStepper} from './TicketStepper';
import {useReserve} from './useReserve';

type Props = {data: EventTicketItem; allTicketsUnavailable: boolean};

/** Something to take along with the tickets. */
export function AddonCard({data, allTicketsUnavailable}: Props) {
  const text = useText();
  const {tickets} = useAppSelector(selectEventBookingState);
  const reserve = useReserve(data);
  const isOff = allTicketsUnavailable || data.is_stop_sales;
  return (
    <View style={styles.card}>
      {data.is_stop_sales && (
        <Tag tone="warning" label={text('sales_closed_for_today', '🕝 Sales Closed for Today')} />
      )}
      <View style={styles.row}>
        <View style={styles.texts}>
          <CustomText type="P1_MEDIUM">{data.title}</CustomText>
          {data.description ? (
            <ExpandableText
              enableShowMore
              type="P3"
              line={2}
              color={colors.TextUnselected}
              moreLabel={text('read_more', 'Read more')}>
              {data.description}
            </ExpandableText>
          ) : null}
          <EventPrice
            isFree={data.is_free}
            price={data.price}
            offer={data.offer_price}
            code={data.currency_code}
          />
        </View>
        <TicketStepper item={data} reserve={reserve} disabled={isOff} />
      </View>
      {shouldShowAddonValidation(data, tickets) && (
        <TicketAvailabilityAlert isCondition message={data.validation_message} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: hp(8)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  texts: {flex: 1, gap: 2},
});
