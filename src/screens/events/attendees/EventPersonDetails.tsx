import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';

import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {EventsParams} from '@/navigation/verticalParams';
import type {Attendee} from '@/records/event';
import {CartBottomBar} from '@/screens/events/cart/CartBottomBar';
import {CountdownTimer} from '@/screens/events/countdown/CountdownTimer';
import {useRefusalNotice} from '@/screens/events/countdown/useRefusalNotice';
import {useAutoPickNearbyAddress} from '@/screens/events/delivery/useAutoPickNearbyAddress';
import {EventDetailsCard} from '@/screens/events/pieces/EventDetailsCard';
import {areHeldPrinted} from '@/screens/events/pieces/eventType';
import {SessionLeft} from '@/screens/events/pieces/SessionLeft';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectUserData} from '@/store/auth/authSlice';
import {bookingVerifyAction} from '@/store/events/bookingVerifyAction';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {recountTicketsAction} from '@/store/events/eventRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';
import {unmaskedEmail} from '@/utils/unmaskedEmail';

import {
  ageOptions,
  checked,
  isEmail,
  type Missing,
  missingIn,
  placesOf,
  type TicketPlace,
} from './attendeeRules';
import {PersonDetailsSection} from './PersonDetailsSection';

const SCREEN = {'Screen Name': 'Attendee Details'};

/** Who comes: one person for each ticket that is held. */
export default function EventPersonDetails() {
  const text = useText();
  const go = useGo();
  const notice = useNotice();
  const tellRefusal = useRefusalNotice();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const pickNearbyAddress = useAutoPickNearbyAddress();
  const {send, isBusy} = useSend();
  const {params} = useRoute<RouteProp<EventsParams, 'EventPersonDetails'>>();
  const slot_name = params?.slot_name ?? '';
  const user = useAppSelector(selectUserData);
  const {event, slot_id, eventSession, ticketsReserved} = useAppSelector(selectEventBookingState);
  const [opened] = useState(event);
  const [attendees, setAttendees] = useState<Record<string, Attendee>>({});
  // Another phone of the customer may change the tickets: whoever was named stays with theirs.
  const places = placesOf(ticketsReserved);
  const people = places.map(({key}) => attendees[key]);
  const [showValidation, setShowValidation] = useState(false);
  const latest = useRef(attendees);
  useLayoutEffect(() => {
    latest.current = attendees;
  });

  const recordView = useEffectEvent(() =>
    AnalyticService.recordEvent('ticket_event_attendee_details_screen_viewed', null, {
      ...SCREEN,
      ticket_event_booking_id: event?.id,
      ticket_event_name: event?.event_slug,
      ticket_event_slot_name: slot_name,
    }),
  );
  useEffect(() => {
    recordView();
  }, []);

  const updatePersonData = ({key, ticket}: TicketPlace, changes: Attendee) =>
    setAttendees(before => ({
      ...before,
      [key]: checked({...before[key], ...changes, ticket_id: ticket.id}),
    }));
  const handleItsMe = (place: TicketPlace) => {
    const email = unmaskedEmail(user.email, user.email_id) ?? '';
    updatePersonData(place, {
      full_name: user.customer_name,
      mobile_code: user.country_mobile_code,
      mobile_number: user.mobile_number,
      isMobileNumberValid: Boolean(user.mobile_number),
      email: isEmail(email) ? email : '',
    });
  };

  const WORDS: Record<Missing, string> = {
    persons: text('please_add_all_persons', 'Please add all persons'),
    details: text('please_fill_all_details_correctly', 'Please fill all details correctly'),
    age: text('please_select_your_age', 'Please select your age.'),
  };

  async function handleContinue() {
    if (!eventSession || !event || slot_id === null) {
      return;
    }
    const {session_id} = eventSession;
    const {event_slug} = event;
    AnalyticService.recordEvent('ticket_event_cart_continue_clicked', null, {
      'Screen Name': 'Event Cart',
      ticket_event_session_id: session_id,
      ticket_event_name: event.title,
      ticket_event_slot_name: slot_name,
      attendee_details: people.map(one => ({ticket_id: one?.ticket_id})),
    });
    const missing = missingIn(people, ticketsReserved.length, event.is_age_required);
    if (missing) {
      setShowValidation(true);
      notice(WORDS[missing], {title: text('error', 'Error')});
      return;
    }
    await send({
      async request() {
        const hasAddress = () => Boolean(readState().app.deliveryDetails?.address_id);
        if (areHeldPrinted(readState()) && !hasAddress() && !(await pickNearbyAddress())) {
          return 'address' as const;
        }
        const attendee_details = people.map(one => ({...one, email: one?.email?.trim()}));
        return dispatch(bookingVerifyAction({session_id, attendee_details})).unwrap();
      },
      onFailed(message, refusal) {
        tellRefusal(message, refusal);
        // Another phone of the customer may have changed the tickets: then others have to be named.
        void dispatch(recountTicketsAction({event_slug, slot_id}));
      },
      onDone(outcome) {
        if (outcome === 'address') {
          dispatch(
            setMyAddressModalAction({isMyAddressModalOpen: true, showCompleteAddress: true}),
          );
        } else if (latest.current === attendees) {
          // Whoever corrects a name during the check stays, and has it checked with the new one.
          go('Events', 'EventCheckout');
        }
      },
    });
  }

  const title = text('details_of_persons', 'Attendee Details');
  if (!event || !eventSession) {
    return <SessionLeft title={title} opened={opened} />;
  }
  const ages = ageOptions(event);
  return (
    <Page
      title={title}
      action={<CountdownTimer />}
      footer={<CartBottomBar isLoading={isBusy} onContinue={() => void handleContinue()} />}>
      <PageScroll>
        <EventDetailsCard
          imageSource={event.logo}
          title={event.title}
          slot_title={event.slot_title}
          location={event.location}
          date={event.event_date_time}
        />
        {places.map((place, index) => (
          <PersonDetailsSection
            key={place.key}
            ticket={place.ticket}
            personNumber={index + 1}
            personData={people[index] ?? {}}
            ageOptions={ages}
            isAgeRequired={event.is_age_required}
            showValidation={showValidation}
            onUpdatePersonData={changes => updatePersonData(place, changes)}
            onItsMePress={() => handleItsMe(place)}
          />
        ))}
      </PageScroll>
    </Page>
  );
}
