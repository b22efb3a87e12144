import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {rootNavigationRef} from '@/navigation/rootReference';
import type {Destination, Hotel} from '@/records/hotel';
import AnalyticService from '@/services/analytics/AnalyticService';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {HotelDetailApi} from '@/store/hotelBooking/hotelBookingRequests';
import {
  callRoomApi,
  hotelDetails,
  hotelIdOf,
  hotelImages,
  hotelSelected,
  selectHotelBooking,
  sentHotelId,
  setCorrelationId,
  setSelectedSuggestion,
} from '@/store/hotelBooking/hotelBookingSlice';

type Opening = {
  event?: string;
  /** What the event tells besides the hotel. */
  facts?: Record<string, unknown>;
  /** A hotel without a free room is only looked at. */
  hasRooms?: boolean;
  /** The back end is told the card's supplier. */
  namesProvider?: boolean;
  /** Where the search was for; the details then tell the way from there. */
  suggestion?: Destination;
  /** The page opens over the assistant's chat. */
  isMovaroAI?: boolean;
};

/** The hotel stays chosen when its page is left: nobody wants to hear of its details any more. */
const isInFront = () =>
  rootNavigationRef.isReady() &&
  ['HotelDetails', 'HotelRooms'].includes(rootNavigationRef.getCurrentRoute()?.name ?? '');

/** Opens a hotel's page at once, with what its card tells; the details follow. */
export function useOpenHotel() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const notice = useNotice();
  const text = useText();

  return async (card: Hotel, opening: Opening = {}) => {
    const {event = 'Clicked on Hotel', facts, hasRooms = !card.soldOut} = opening;
    const {suggestion, isMovaroAI, namesProvider = true} = opening;
    haptic('impactLight');
    const id = hotelIdOf(card);
    if (!id) {
      return;
    }
    if (card.id === undefined) {
      // A favourite brings along the search in which it was saved, and goes by a text from here on. Its price
      // is for no stay in particular.
      dispatch(hotelSelected({...card, id, hotel_id: undefined, rate: undefined}));
      if (card.correlation_id) {
        dispatch(setCorrelationId(card.correlation_id));
      }
      if (card.suggestion) {
        dispatch(setSelectedSuggestion(card.suggestion));
      }
    } else {
      dispatch(hotelSelected(card));
    }
    dispatch(callRoomApi(hasRooms));
    AnalyticService.recordEvent(event, null, {
      'Screen Name': 'Hotel List',
      'Filter type': card.type,
      'Hotel Id': id,
      'Hotel Name': card.name,
      ...facts,
    });
    go('Common', 'HotelDetails', isMovaroAI ? {hotel_id: id, isMovaroAI} : undefined);

    const isStillOpen = () => {
      const {selected_item} = selectHotelBooking(readState());
      return selected_item !== null && hotelIdOf(selected_item) === id;
    };
    try {
      const details = await dispatch(
        HotelDetailApi({
          hotel_id: sentHotelId(card),
          corelation_id: selectHotelBooking(readState()).correlationId,
          ...(namesProvider && card.provider && {provider: card.provider}),
          ...(suggestion && {suggestion}),
        }),
      ).unwrap();
      if (isStillOpen()) {
        dispatch(hotelDetails(details));
        dispatch(hotelImages(details.images.map(({full_size}) => ({uri: full_size}))));
      }
    } catch (error) {
      if (isStillOpen() && isInFront()) {
        notice(replyText(error, text('hotel_details_failed', 'Failed to load hotel details')), {
          isDismissible: true,
        });
      }
    }
  };
}
