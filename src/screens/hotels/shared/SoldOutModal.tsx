import {useIsFocused} from '@react-navigation/native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {isSameId} from '@/records/shape';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectHotelBooking, setIsSoldOutModal} from '@/store/hotelBooking/hotelBookingSlice';

import {useOpenHotel} from './useOpenHotel';

/** Of the suppliers, the back end looks a full hotel up by this one's code alone. */
const NAMED_PROVIDER = 1;

/**
 * Says that a hotel has no room for these nights, and lets the customer look at it all the same. Each
 * page that lists hotels has one; that of the page in front shows.
 */
export function SoldOutModal({isMovaroAI}: {isMovaroAI?: boolean}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const openHotel = useOpenHotel();
  const isFocused = useIsFocused();
  const {isSoldOutModal, soldOutHotelData: hotel} = useAppSelector(selectHotelBooking);
  const close = () => dispatch(setIsSoldOutModal({hotelDetails: null, modal: false}));
  return (
    <Sheet
      isOpen={isSoldOutModal && isFocused}
      title={text('fully_booked', 'Fully Booked')}
      onClose={close}
      footer={
        <PageFooter>
          <ButtonV2
            onPress={() => {
              close();
              if (hotel) {
                void openHotel(hotel, {
                  event: 'Clicked on Hotel Sold out',
                  hasRooms: false,
                  namesProvider: isSameId(hotel.provider, NAMED_PROVIDER),
                  isMovaroAI,
                });
              }
            }}>
            {text('hotel_sold_out_btn_text', 'View Hotel')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        <CustomText type="P1" textAlign="center" color={colors.TextUnselected}>
          {`${hotel?.name ?? ''} ${text('hotel_sold_out_description', 'is currently sold out')}`}
        </CustomText>
      </SheetBody>
    </Sheet>
  );
}
