import {type RouteProp, useRoute} from '@react-navigation/native';

import {Card} from '@/components/Card';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {useGo} from '@/hooks/useGo';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {EventsParams} from '@/navigation/verticalParams';
import {useInDoubt} from '@/payment/useInDoubt';
import {CountdownTimer} from '@/screens/events/countdown/CountdownTimer';
import {EventDetailsCard} from '@/screens/events/pieces/EventDetailsCard';
import {SessionLeft} from '@/screens/events/pieces/SessionLeft';
import {paidSubjects, selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {settleReservation} from '@/store/events/reserveTicket';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

import {AddonCard} from './AddonCard';
import {CartBottomBar} from './CartBottomBar';
import {
  areAllTicketsUnavailable,
  getAddonItems,
  getTicketSectionsWithoutAddons,
} from './ticketRules';
import {TicketSection} from './TicketSection';

/** The tickets of one session. Each press holds or frees one at once, so there is nothing to save. */
export default function EventCart() {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {send, isBusy} = useSend();
  const {params} = useRoute<RouteProp<EventsParams, 'EventCart'>>();
  const {event, tickets, addons, slot_id} = useAppSelector(selectEventBookingState);
  const isInDoubt = useInDoubt(paidSubjects(slot_id));
  const title = text('event_tickets', 'Choose tickets');
  if (!event || String(slot_id) !== String(params?.slot_id)) {
    return <SessionLeft title={title} />;
  }
  const offered = getAddonItems(tickets, addons);
  const isSoldOut = areAllTicketsUnavailable(tickets);
  const {slot_name} = params;
  // A ticket whose answer is still on its way needs its attendee too.
  const goOn = () =>
    void send({
      request: () => dispatch(settleReservation(isInDoubt)),
      onDone: () =>
        selectEventBookingState(readState()).ticketsReserved.length > 0 &&
        go('Events', 'EventPersonDetails', {slot_name}),
    });
  return (
    <Page
      title={title}
      action={<CountdownTimer />}
      footer={<CartBottomBar isLoading={isBusy} onContinue={goOn} />}>
      <PageScroll>
        <EventDetailsCard
          imageSource={event.logo}
          title={event.title}
          slot_title={event.slot_title}
          location={event.location}
          date={event.event_date_time}
        />
        {getTicketSectionsWithoutAddons(tickets).map((section, index) => (
          <TicketSection key={index} section={section} slot_name={slot_name} />
        ))}
        {offered.length > 0 && (
          <Card title={text('event_addons', 'Add-ons')}>
            {offered.map(addon => (
              <AddonCard key={addon.id} data={addon} allTicketsUnavailable={isSoldOut} />
            ))}
          </Card>
        )}
      </PageScroll>
    </Page>
  );
}
