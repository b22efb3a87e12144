import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {EventTicket} from '@/records/event';
import {EventPrice} from '@/screens/events/pieces/EventPrice';
import {isMatch, isPhysical} from '@/screens/events/pieces/eventType';
import {hp, wp} from '@/utils/sizing';

type Props = {
  ticket: EventTicket;
  onViewTicket: () => void;
  /** Of a printed ticket: the courier has brought it. */
  isDelivered?: boolean;
};

/** One ticket of a booking, with what can be done with it. */
export function TicketCard({ticket, onViewTicket, isDelivered = false}: Props) {
  const text = useText();
  const {ticket_type, slot_title, attendee_name, ticket_group_title} = ticket;
  const action = isPhysical(ticket_type)
    ? isDelivered
      ? text('Order_Summary', 'Order Summary')
      : text('Track_Button_title_in_thank_you_page', 'Track your order')
    : text('view_ticket', 'View Ticket');
  return (
    <Card>
      <View style={styles.row}>
        <CustomText type="P2" color={colors.TextUnselected}>
          {text('ticket_status', 'Ticket Status')}
        </CustomText>
        <Tag
          label={ticket.status_text}
          color={ticket.status_color}
          backgroundColor={ticket.status_bg_color}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.column}>
          <Fact label={text('booking_reference', 'Booking Reference')} value={ticket.booking_ref} />
          <Fact
            label={
              isMatch(ticket_type) ? text('match_name', 'Match') : text('event_slot_name', 'Event')
            }
            value={slot_title}
          />
          <Fact label={text('attendee_name', 'Attendee name')} value={attendee_name} />
        </View>
        <View style={styles.end}>
          <View>
            <CustomText type="P3" textAlign="right" color={colors.TextUnselected}>
              {text('title_price_qtn', 'Price')}
            </CustomText>
            <EventPrice
              isFree={ticket.is_free}
              price={ticket.price}
              offer={ticket.offer_price}
              color={ticket.is_free ? colors.primary : undefined}
            />
          </View>
          <Fact isAtEnd label={text('category', 'Category')} value={ticket_group_title} />
        </View>
      </View>
      <ButtonV2 size="medium" variant="secondary" onPress={onViewTicket}>
        {action}
      </ButtonV2>
    </Card>
  );
}

type FactProps = {label: string; value?: string; isAtEnd?: boolean};

function Fact({label, value, isAtEnd = false}: FactProps) {
  const textAlign = isAtEnd ? 'right' : 'left';
  return value ? (
    <View>
      <CustomText type="P3" textAlign={textAlign} color={colors.TextUnselected}>
        {label}
      </CustomText>
      <CustomText type="P2_BOLD" textAlign={textAlign}>
        {value}
      </CustomText>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(12)},
  column: {flex: 1, gap: hp(8)},
  end: {alignItems: 'flex-end', gap: hp(8), maxWidth: '45%'},
});
