import {useEffect, useEffectEvent} from 'react';

import {ServiceType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import type {AssistantHotelOffer} from '@/records/assistantTravel';
import {CardStrip} from '@/screens/assistant/cards/kit/CardStrip';
import {useOpenInAssistant} from '@/screens/assistant/cards/kit/useOpenInAssistant';
import type {CardProps} from '@/screens/assistant/cards/ResultCards';
import {useOpenHotel} from '@/screens/hotels/shared/useOpenHotel';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch} from '@/store/hooks';
import {
  hotelIdOf,
  resetForNewSearch,
  setIsSoldOutModal,
} from '@/store/hotelBooking/hotelBookingSlice';
import {canOpen} from '@/store/services/serviceGates';

import {CARD_WIDTH, MovaroAIHotelCard} from './MovaroAIHotelCard';
import {destinationOf, foundIn, searchActions} from './searchOf';

const SCREEN = {'Screen Name': 'Movaro AI'};

/** The hotels of an answer. What follows from them goes on with the assistant's search. */
export function HotelCards({row, skipAnimation, layoutRtl}: CardProps) {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const openHotel = useOpenHotel();
  const open = useOpenInAssistant();
  const isPresent = usePresence();
  const found = foundIn(row);
  const {hotels, see_all_enabled, ...search} = found;

  const takeSearch = useEffectEvent(() => {
    // Over the chat, a hotel of another answer may be open: its booking keeps its own search.
    if (isPresent()) {
      searchActions(found).forEach(dispatch);
    }
  });
  const searched = JSON.stringify(search);
  useEffect(() => takeSearch(), [searched]);

  if (hotels.length === 0) {
    return null;
  }

  function press(hotel: AssistantHotelOffer) {
    if (!canOpen(ServiceType.HOTELS)) {
      return;
    }
    const id = hotelIdOf(hotel);
    const {name, stars, type = '', rate, provider = ''} = hotel;
    const facts = {...SCREEN, 'Hotel Id': id, 'Hotel Name': name, Ridir: stars};
    if (!id && !hotel.soldOut) {
      notice(text('hotel_id_missing', 'Hotel ID is missing'), {isDismissible: true});
      return;
    }
    // The chat may show several searches: each hotel continues its own.
    searchActions(found, hotel).forEach(dispatch);
    if (hotel.soldOut) {
      haptic('impactLight');
      AnalyticService.recordEvent('movaro_ai_hotel_sold_out_clicked', null, facts);
      dispatch(setIsSoldOutModal({hotelDetails: hotel, modal: true}));
      return;
    }
    void openHotel(hotel, {
      event: 'movaro_ai_clicked_on_hotel',
      facts: {
        ...facts,
        'Filter type': type,
        Price: rate?.total_price ?? rate?.retail_price ?? '',
        Currency: rate?.currency ?? '',
        Provider: provider,
      },
      suggestion: destinationOf(found, hotel),
      isMovaroAI: true,
    });
  }

  function seeAll() {
    if (!canOpen(ServiceType.HOTELS)) {
      return;
    }
    const {checkInDate, checkOutDate, occupancies, correlation_id, session_id, suggestion} = search;
    AnalyticService.recordEvent('movaro_ai_hotel_see_all_clicked', null, {
      ...SCREEN,
      'Total Hotels': hotels.length,
      'Check In': checkInDate ?? '',
      'Check Out': checkOutDate ?? '',
    });
    AnalyticService.recordEvent('movaro_ai_see_all_pressed', null, {
      Screen: 'MovaroAI',
      Card_Type: 'hotels',
    });
    // Filters of an earlier search would hide hotels that the assistant has named.
    dispatch(resetForNewSearch());
    searchActions(found).forEach(dispatch);
    open('Common', 'HotelList', {
      checkInDate,
      checkOutDate,
      occupancies,
      correlation_id,
      session_id,
      selectedSuggestion: suggestion,
      fromMovaroAI: true,
      see_all_enabled,
    });
  }

  return (
    <CardStrip
      data={hotels}
      keyExtractor={(hotel, index) => `hotel-${hotelIdOf(hotel) || index}`}
      renderItem={hotel => <MovaroAIHotelCard item={hotel} onPress={() => press(hotel)} />}
      width={CARD_WIDTH}
      skipAnimation={skipAnimation}
      layoutRtl={layoutRtl}
      onSeeAll={see_all_enabled ? seeAll : undefined}
      accessibilityLabel={text('assistant_hotels', 'Hotels')}
      accessibilityHint={text('assistant_scroll_hotels', 'scroll horizontally to see more hotels')}
      testID="hotel_list_scroll_horizontal"
    />
  );
}
