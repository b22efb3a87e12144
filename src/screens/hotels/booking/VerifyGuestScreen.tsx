/*
 * Collects a guest for each room of the chosen stay, checks that all are named, and then starts
 * the verification. The screen owns the list of guests: one or two rooms edit it through open
 * forms, more rooms through rows and one shared sheet. Both ways end in `change`, and
 * `useGuestVerification` receives the current list with each render.
 */
import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';

import {Card} from '@/components/Card';
import Loader from '@/components/Loader';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {haptic} from '@/device/haptics';
import {useNotice} from '@/hooks/useNotice';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import type {HotelGuestEntry} from '@/records/hotel';
import {HotelFooter} from '@/screens/hotels/rooms/HotelFooter';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {CheckoutItem} from './CheckoutItem';
import {GuestFields, isNamed} from './GuestFields';
import {GuestSheet} from './GuestSheet';
import {useGuestVerification} from './useGuestVerification';

/** With more rooms, each has a row of its own that opens its form. */
const MOST_OPEN_FORMS = 2;

/** Who stays in which room; then the price is confirmed and the checkout opens. */
export default function VerifyGuestScreen() {
  const text = useText();
  const notice = useNotice();
  const gate = useSignInGate();
  const {currency} = useRoute<RouteProp<CommonParams, 'VerifyGuests'>>().params;
  const booking = useAppSelector(selectHotelBooking);
  // Another hotel may be opened over this page: what was chosen here stays what is booked here.
  const [stay] = useState(booking);
  // One entry per occupancy, built once at mount. The id is the room's index from zero: it finds
  // the entry in `change`, serves as the key and, plus one, is the room number on the page.
  const [guests, setGuests] = useState(() =>
    stay.occupancies.map((_, id): HotelGuestEntry => ({
      id,
      title: 'Mr',
      firstName: '',
      lastName: '',
      guest: '',
      adult: true,
    })),
  );
  // Holds the entry as it was when its row was tapped; null means that no sheet is open. The list
  // itself changes only when the sheet saves.
  const [edited, setEdited] = useState<HotelGuestEntry | null>(null);
  const [showsErrors, setShowsErrors] = useState(false);
  // Until the verification yields a `newPrice`, the footer shows the price of the option chosen
  // with the stay.
  const {verify, newPrice, isBusy} = useGuestVerification(stay, currency, guests);

  // Works on the latest list and not on the rendered one, so that two changes in quick succession
  // do not undo each other. The other guests keep their objects.
  const change = (id: number, fields: Partial<HotelGuestEntry>) =>
    setGuests(now => now.map(guest => (guest.id === id ? {...guest, ...fields} : guest)));

  function checkDetails() {
    haptic('impactLight');
    // The notice is needed besides the error marks: with three or more rooms no form stands open
    // on the page, so the marks have nowhere to appear.
    if (!guests.every(isNamed)) {
      setShowsErrors(true);
      notice(text('please_fill_all_details', 'Please fill in all the details.'), {
        isDismissible: true,
      });
      return;
    }
    AnalyticService.recordEvent('Added Guest detail');
    // Asked after the names are checked, so that a missing name is reported before any sign-in.
    // When the gate returns false nothing is verified, and the names stay in the state for another
    // press.
    if (gate()) {
      verify();
    }
  }

  return (
    <Page
      title={text('hotel_guests', 'Guests')}
      subtitle={stay.selected_item?.name}
      footer={
        <HotelFooter
          stay={stay}
          price={newPrice ?? stay.selectedOptions?.price}
          retailPrice={stay.selectedOptions?.retail_price}
          currency={currency}
          buttonText={text('hotel_continue', 'Continue')}
          onButtonPress={checkDetails}
        />
      }>
      <PageScroll>
        {guests.map(guest =>
          guests.length > MOST_OPEN_FORMS ? (
            <CheckoutItem
              key={guest.id}
              item={guest}
              icon="ri-user-line"
              onPress={() => setEdited(guest)}
            />
          ) : (
            <Card
              key={guest.id}
              title={`${text('room', 'Room')} ${guest.id + 1}`}
              subtitle={text('roomDisclaimer')}>
              <GuestFields
                entry={guest}
                showsErrors={showsErrors}
                onChange={fields => change(guest.id, fields)}
              />
            </Card>
          ),
        )}
      </PageScroll>
      <GuestSheet
        entry={edited}
        onClose={() => setEdited(null)}
        onSave={entry => {
          // The saved entry goes in whole, with its `guest` line, so the row stops asking for
          // details.
          change(entry.id, entry);
          setEdited(null);
        }}
      />
      {isBusy && <Loader />}
    </Page>
  );
}
