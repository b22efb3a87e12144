import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';

import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {returnTo} from '@/hooks/moves';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {withNumber} from '@/i18n/bidi';
import type {EventsParams} from '@/navigation/verticalParams';
import type {EventTicket} from '@/records/event';
import {EventOrderPlacedSheet} from '@/screens/events/delivery/EventOrderPlacedSheet';
import {EventDetailsCard} from '@/screens/events/pieces/EventDetailsCard';
import {isPhysical} from '@/screens/events/pieces/eventType';
import {CustomerCareContact} from '@/screens/orders/shared/contact/CustomerCareContact';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectEventCartState} from '@/store/events/eventCartSlice';
import {ticketDetailAction} from '@/store/events/eventRequests';
import {setReviewEventModal} from '@/store/events/eventSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {BookingReview} from './BookingReview';
import {PaidPrice} from './PaidPrice';
import {TicketCard} from './TicketCard';

/** One booking, from the list or right after it was paid. */
export default function EventBooking() {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const {params} = useRoute<RouteProp<EventsParams, 'EventBooking'>>();
  const {order_id, type, isFromCheckout, delivery} = params;
  const held = useAppSelector(state => {
    const {ticketDetail} = selectEventCartState(state);
    return ticketDetail?.order_id === String(order_id) ? ticketDetail : null;
  });
  const load = useLoad(
    signal => dispatch(ticketDetailAction({order_id}, {signal})).unwrap(),
    order_id,
  );
  // The store holds one booking. Another one may have been opened over this page.
  const booking = held ?? load.reply;
  useEffect(
    () => () => {
      dispatch(setReviewEventModal(false));
    },
    [dispatch],
  );

  const trackOrder = () => go('Private', 'OrderTrack', {order_id});

  function handleViewTicket(ticket: EventTicket) {
    if (isPhysical(ticket.ticket_type)) {
      trackOrder();
      return;
    }
    AnalyticService.recordEvent('ticket_event_view_ticket_clicked', null, {
      'Screen Name': 'Event Booking',
      ticket_event_id: ticket.id,
    });
    go('Events', 'EventTicketDetails', {ticketData: withSlot(ticket)});
  }

  const withSlot = (ticket: EventTicket) => ({
    ...ticket,
    slot_title: ticket.slot_title || booking?.event.slot_title,
  });

  return (
    <>
      <Page
        title={withNumber(`${text('event_booking', 'Booking')} #`, order_id)}
        load={booking ? undefined : load}>
        {booking && (
          <PageScroll>
            <EventDetailsCard
              imageSource={booking.event.logo}
              title={booking.event.title}
              slot_title={booking.event.slot_title}
              location={booking.event.location}
              date={booking.event.event_date_time}
            />
            {type === 'past' && (
              <BookingReview
                booking={booking}
                onReload={() => void dispatch(ticketDetailAction({order_id}))}
              />
            )}
            {booking.tickets.map((ticket, index) => (
              <TicketCard
                key={ticket.id ?? index}
                ticket={withSlot(ticket)}
                isDelivered={booking.event.is_delivered}
                onViewTicket={() => handleViewTicket(ticket)}
              />
            ))}
            <PaidPrice booking={booking} />
            <CustomerCareContact />
          </PageScroll>
        )}
      </Page>
      {isFromCheckout && delivery && (
        <EventOrderPlacedSheet
          orderId={order_id}
          address={delivery.address}
          window={delivery.window}
          onHome={() => returnTo('Bottom', 'Home')}
          onTrack={trackOrder}
        />
      )}
    </>
  );
}
