import {ServiceType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {type AssistantFlight, flightsFound} from '@/records/assistantTravel';
import {CardStrip} from '@/screens/assistant/cards/kit/CardStrip';
import {useOpenInAssistant} from '@/screens/assistant/cards/kit/useOpenInAssistant';
import {useMovaroAIFareModal} from '@/screens/assistant/cards/MovaroAIFareModalProvider';
import type {CardProps} from '@/screens/assistant/cards/ResultCards';
import AnalyticService from '@/services/analytics/AnalyticService';
import {resetAllFilters, setAiAssistantUsed} from '@/store/flights/flightsSlice';
import {useAppDispatch} from '@/store/hooks';
import {canOpen} from '@/store/services/serviceGates';

import {CARD_WIDTH, MovaroAIFlightCard} from './MovaroAIFlightCard';
import {searchActions} from './searchActions';

/** The flights of an answer. A tap shows the fares; the booking goes on with the assistant's search. */
export function FlightCards({row, skipAnimation, layoutRtl}: CardProps) {
  const text = useText();
  const dispatch = useAppDispatch();
  const open = useOpenInAssistant();
  const {openFareModal} = useMovaroAIFareModal();
  const found = flightsFound.read({
    flights: row.flights,
    search_params: row.flights_search_params,
    see_all_enabled: row.see_all_enabled,
  });
  if (!found?.flights.length) {
    return null;
  }
  const {flights, search_params: search, see_all_enabled} = found;

  function begin(event: string, facts: Record<string, unknown>) {
    haptic('impactLight');
    searchActions(search).forEach(dispatch);
    dispatch(setAiAssistantUsed(true));
    AnalyticService.recordEvent(event, null, {
      'Screen Name': 'Movaro AI',
      Origin: search?.from?.code ?? '',
      Destination: search?.to?.code ?? '',
      'Trip Type': search?.tripType ?? '',
      ...facts,
    });
  }

  function press(flight: AssistantFlight) {
    if (canOpen(ServiceType.FLIGHTS)) {
      begin('movaro_ai_flight_card_clicked', {
        'Flight ID': flight.id,
        Airline: flight.airline ?? '',
        Price: flight.price ?? '',
      });
      openFareModal(flight);
    }
  }

  function seeAll() {
    if (canOpen(ServiceType.FLIGHTS)) {
      begin('movaro_ai_flight_see_all_clicked', {'Total Flights': flights.length});
      // Those of an earlier search would hide flights that the assistant has named.
      dispatch(resetAllFilters());
      open('HospitalityNavigator', 'FlightsSearchResults', {fromMovaroAI: true});
    }
  }

  return (
    <CardStrip
      data={flights}
      keyExtractor={({id}, index) => `flight-${id || index}`}
      renderItem={flight => <MovaroAIFlightCard item={flight} onPress={() => press(flight)} />}
      width={CARD_WIDTH}
      skipAnimation={skipAnimation}
      layoutRtl={layoutRtl}
      onSeeAll={see_all_enabled ? seeAll : undefined}
      accessibilityLabel={text('assistant_flights', 'Flights')}
      accessibilityHint={text(
        'assistant_scroll_flights',
        'scroll horizontally to see more flights',
      )}
      testID="flight_list_scroll_horizontal"
    />
  );
}
