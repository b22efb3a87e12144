import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {type Stay, useStayWords} from '@/screens/hotels/rooms/useStayWords';
import {HotelSearchForm} from '@/screens/hotels/search/HotelSearchForm';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  callRoomApi,
  clearPendingStay,
  hotelSelected,
  selectHotelBooking,
  setCheckInDate,
  setCheckOutDate,
  setCorrelationId,
  setGuestCount,
} from '@/store/hotelBooking/hotelBookingSlice';

/** The nights and guests that the prices are for. */
export function StayCard({stay, onChange}: {stay: Stay; onChange: () => void}) {
  const text = useText();
  const {daysOf, guestsOf} = useStayWords();
  return (
    <Card>
      <OptionRow
        icon="calendar-line"
        title={daysOf(stay)}
        subtitle={guestsOf(stay)}
        end={
          <ButtonV2 size="xs" variant="secondary" onPress={onChange}>
            {text('hotel_stay_change', 'Change')}
          </ButtonV2>
        }
      />
    </Card>
  );
}

type SheetProps = {isOpen: boolean; onClose: () => void};

/** Changes the stay without leaving the hotel. Nothing counts before the form's button is pressed. */
export function StaySheet({isOpen, onClose}: SheetProps) {
  const text = useText();
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const booking = useAppSelector(selectHotelBooking);
  const {selected_item: hotel, tempCheckInDate, tempCheckOutDate, tempOccupancies} = booking;

  function close() {
    dispatch(clearPendingStay());
    onClose();
  }

  function onSearchPressed() {
    const hasNewDays = tempCheckInDate !== null || tempCheckOutDate !== null;
    if (hasNewDays && !(tempCheckInDate && tempCheckOutDate)) {
      notice(text('choose_dates', 'Please choose the dates'), {isDismissible: true});
      return;
    }
    if (hasNewDays || tempOccupancies) {
      dispatch(setCorrelationId(null));
    }
    const {checkInDate, checkOutDate, occupancies} = booking;
    const stay = [
      tempCheckInDate ?? checkInDate,
      tempCheckOutDate ?? checkOutDate,
      tempOccupancies ?? occupancies,
    ];
    // The rooms of the same stay are not asked for again, and keep their price.
    const isNewStay =
      JSON.stringify(stay) !== JSON.stringify([checkInDate, checkOutDate, occupancies]);
    if (isNewStay && hotel) {
      // What its card told was for the stay before.
      dispatch(hotelSelected({...hotel, rate: undefined, soldOut: false}));
    }
    if (tempCheckInDate && tempCheckOutDate) {
      dispatch(setCheckInDate(tempCheckInDate));
      dispatch(setCheckOutDate(tempCheckOutDate));
    }
    if (tempOccupancies) {
      dispatch(setGuestCount({occupancies: tempOccupancies}));
    }
    dispatch(callRoomApi(true));
    close();
  }

  return (
    <Sheet isOpen={isOpen} title={text('hotel_stay', 'Your stay')} onClose={close}>
      <SheetBody>
        <HotelSearchForm
          subView
          deferMainDates
          disableLocationSearch
          onSearchAllPressed={onSearchPressed}
        />
      </SheetBody>
    </Sheet>
  );
}
