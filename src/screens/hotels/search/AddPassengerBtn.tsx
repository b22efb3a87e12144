import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {SearchField} from '@/components/form/SearchField';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Occupancy} from '@/records/hotel';
import {useStayWords} from '@/screens/hotels/rooms/useStayWords';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectHotelBooking,
  setGuestCount,
  setTempGuestCount,
} from '@/store/hotelBooking/hotelBookingSlice';

import type {FormPlace} from './formPlace';
import {addRoom, lacksAge, MAX_ROOMS} from './occupancy';
import {RoomCard} from './RoomCard';

/** Who sleeps in which room. The store hears of it only on "Done". */
export function AddPassengerBtn({subView = false}: FormPlace) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {guestsOf} = useStayWords();
  const booking = useAppSelector(selectHotelBooking);
  const chosen = (subView && booking.tempOccupancies) || booking.occupancies;
  const [isOpen, setOpen] = useState(false);
  const [working, setWorking] = useState<Occupancy[] | null>(null);
  const rooms = working ?? chosen;
  const isAgeMissing = rooms.some(lacksAge);

  const close = () => {
    setOpen(false);
    setWorking(null);
  };
  return (
    <>
      <SearchField
        icon="user-line"
        label={text('hotel_rooms_guests', 'Rooms and guests')}
        value={guestsOf({...booking, occupancies: chosen})}
        onPress={() => setOpen(true)}
      />
      <Sheet
        isOpen={isOpen}
        title={text('hotel_rooms_guests', 'Rooms and guests')}
        backgroundColor={colors.background}
        onClose={close}
        footer={
          <PageFooter>
            <ButtonV2
              disabled={isAgeMissing}
              onPress={() => {
                haptic('impactLight');
                const change = {occupancies: rooms};
                dispatch(subView ? setTempGuestCount(change) : setGuestCount(change));
                close();
              }}>
              {isAgeMissing
                ? text('hotel_child_age_missing', 'Choose the child’s age')
                : text('done', 'Done')}
            </ButtonV2>
          </PageFooter>
        }>
        <SheetBody>
          {rooms.map((room, index) => (
            <RoomCard key={index} room={room} at={index} rooms={rooms} onChange={setWorking} />
          ))}
          {rooms.length < MAX_ROOMS && (
            <ButtonV2
              variant="secondary"
              size="medium"
              icon="add-line"
              onPress={() => {
                haptic('impactLight');
                setWorking(addRoom(rooms));
              }}>
              {text('hotel_add_room', 'Add a room')}
            </ButtonV2>
          )}
        </SheetBody>
      </Sheet>
    </>
  );
}
