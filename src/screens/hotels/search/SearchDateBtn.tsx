import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {DayPicker} from '@/components/calendar/DayPicker';
import type {DayRange} from '@/components/calendar/dayRange';
import {SearchField} from '@/components/form/SearchField';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {readDay} from '@/i18n/days';
import {useStayWords} from '@/screens/hotels/rooms/useStayWords';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectHotelBooking,
  setAutoPopupDateSelection,
  setCheckInDate,
  setCheckOutDate,
  setTempCheckInDate,
  setTempCheckOutDate,
} from '@/store/hotelBooking/hotelBookingSlice';
import {hp} from '@/utils/sizing';

import type {FormPlace} from './formPlace';

const ACCENT = '#9719B9';
const BAND = '#F3F6FB';

/** The nights of the stay, chosen as one range. The store hears of it only on "Done". */
export function SearchDateBtn({subView = false, deferMainDates = false}: FormPlace) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {daysOf} = useStayWords();
  const booking = useAppSelector(selectHotelBooking);
  const isInFront = useIsFocused();
  const [isOpen, setOpen] = useState(false);
  const [picked, setPicked] = useState<DayRange | null>(null);

  // Elsewhere the searched dates are written too, and those are what a search starts with.
  const pending = subView && deferMainDates && booking.tempCheckInDate !== null;
  const checkInDate = (pending ? booking.tempCheckInDate : booking.checkInDate) ?? '';
  const checkOutDate = (pending ? booking.tempCheckOutDate : booking.checkOutDate) ?? '';
  const [arrival, departure] = [readDay(checkInDate), readDay(checkOutDate)];
  const range = picked ?? {start: arrival, end: departure};

  const close = () => {
    setOpen(false);
    setPicked(null);
    if (booking.autoPopupDateSelection) {
      dispatch(setAutoPopupDateSelection(false));
    }
  };
  const done = () => {
    haptic('impactLight');
    const [start, end] = [range.start ?? '', range.end ?? ''];
    if (!(subView && deferMainDates)) {
      dispatch(setCheckInDate(start));
      dispatch(setCheckOutDate(end));
    }
    if (subView) {
      dispatch(setTempCheckInDate(start));
      dispatch(setTempCheckOutDate(end));
    }
    close();
  };

  return (
    <>
      <SearchField
        icon="calendar-line"
        label={text('hotel_stay_dates', 'Check-in and check-out')}
        value={daysOf({checkInDate, checkOutDate})}
        onPress={() => setOpen(true)}
      />
      <Sheet
        isOpen={isOpen || (booking.autoPopupDateSelection && isInFront)}
        title={text('hotel_choose_dates', 'When do you stay?')}
        height={hp(720)}
        onClose={close}
        footer={
          <PageFooter>
            <ButtonV2 onPress={done}>{text('done', 'Done')}</ButtonV2>
          </PageFooter>
        }>
        <DayPicker range={range} onChange={setPicked} accent={ACCENT} band={BAND} />
      </Sheet>
    </>
  );
}
