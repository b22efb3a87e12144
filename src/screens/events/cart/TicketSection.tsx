import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import type {EventTicketItem, EventTicketSection} from '@/records/event';
import {TicketAvailabilityAlert} from '@/screens/events/pieces/EventDetailsCard';
import {EventPrice} from '@/screens/events/pieces/EventPrice';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {useReadState} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {TicketStepper} from './TicketStepper';
import {useReserve} from './useReserve';

type Props = {section: EventTicketSection; slot_name?: string};

/** The tickets of one class. */
export const TicketSection = ({section, slot_name}: Props) => (
  <Card title={section.title}>
    {section.items.map((item, index) => (
      <View key={item.id} style={index > 0 && styles.divided}>
        <TicketCategory item={item} ticketClass={section.title} slot_name={slot_name} />
      </View>
    ))}
  </Card>
);

type RowProps = {item: EventTicketItem; ticketClass: string; slot_name?: string};

function TicketCategory({item, ticketClass, slot_name}: RowProps) {
  const readState = useReadState();
  const reserve = useReserve(item, () => {
    const {eventSession, slot_id, event} = selectEventBookingState(readState());
    AnalyticService.recordEvent('ticket_event_cart_updated', null, {
      'Screen Name': 'Event Cart',
      quantity: item.quantity + 1,
      ticket_event_session_id: eventSession?.session_id,
      ticket_event_ticketName: item.title,
      ticket_event_slot_id: slot_id,
      ticket_event_ticket_id: item.id,
      ticket_event_slot_name: slot_name,
      ticket_event_ticket_class: ticketClass,
      ticket_event_name: event?.event_slug ?? '',
    });
  });
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <CustomText type="P1_MEDIUM">{item.title}</CustomText>
          <EventPrice isFree={item.is_free} price={item.price} offer={item.offer_price} />
        </View>
        <TicketStepper item={item} reserve={reserve} />
      </View>
      <TicketAvailabilityAlert message={item.alert} />
    </View>
  );
}

const styles = StyleSheet.create({
  divided: {paddingTop: hp(12), borderTopWidth: 1, borderTopColor: colors.background},
  item: {gap: hp(8)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  texts: {flex: 1, gap: 2},
});
