import {useEffect, useEffectEvent, useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';

import {BarButton} from '@/components/headers/BarButton';
import {Page} from '@/components/Page';
import {PillTabs} from '@/components/PillTabs';
import {ServiceType} from '@/constants/enumerations';
import {isAssistantOpen} from '@/hooks/moves';
import {useGo} from '@/hooks/useGo';
import {useIsOffered} from '@/hooks/useIsOffered';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {FloatingChatButton} from '@/screens/hotels/shared/FloatingChatButton';
import {HotelsContent} from '@/screens/hotels/shared/HotelsContent';
import {useHotelCare} from '@/screens/hotels/shared/useHotelCare';
import AnalyticService from '@/services/analytics/AnalyticService';
import {
  selectFlightsState,
  setAiAssistantUsed,
  setFlightEntrySource,
  setHospitalityType,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {CustomBottomFlightsNav} from './CustomBottomFlightsNav';
import {FlightsContent} from './FlightsContent';
import {entryPointOf, type Half, openingHalf} from './opening';

type Params = HospitalityParams['HospitalitySearchScreen'];

const NO_PARAMS: NonNullable<Params> = {};

/** Hotels and flights on one page; the way in decides which half shows first. */
export default function HospitalitySearchScreen({
  route: {params = NO_PARAMS},
}: {
  route: {params?: Params};
}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const flights = useAppSelector(selectFlightsState);
  const hasCare = useHotelCare();
  const offered = {
    hotels: useIsOffered(ServiceType.HOSPITALITY),
    flights: useIsOffered(ServiceType.FLIGHTS),
  };
  // Opened once more, it shows what that way in asks for.
  const [choice, setChoice] = useState<{of: object; half: Half}>();
  const half = choice?.of === params ? choice.half : openingHalf(params, flights.hospitalityType);

  const opened = useEffectEvent(() => {
    const {entrySource = 'direct', ai_assistant_used} = params;
    dispatch(setFlightEntrySource(entrySource));
    dispatch(setHospitalityType(half));
    // What opens over the chat, without saying so, still goes on with what began there.
    if (ai_assistant_used || !isAssistantOpen()) {
      dispatch(setAiAssistantUsed(ai_assistant_used === true));
    }
    if (half === 'flights') {
      const screen = {'Screen Name': 'Flights Search'};
      AnalyticService.recordEvent('Flights - Screen Viewed', null, {
        ...screen,
        entry_source: entrySource,
        device_type: Platform.OS,
      });
      AnalyticService.recordEvent('flights_feature_clicked', null, {
        ...screen,
        entry_point: entryPointOf(entrySource),
      });
      AnalyticService.recordEvent('flights_search_screen_viewed', null, screen);
    }
  });
  useEffect(() => opened(), [params]);

  const choose = (next: Half) => {
    setChoice({of: params, half: next});
    dispatch(setHospitalityType(next));
  };
  const isFlights = half === 'flights';
  const openBookings = () =>
    isFlights
      ? go('HospitalityNavigator', 'FlightBookingList')
      : go('BottomHotel', 'BookingDetail', {returnToHospitality: true});
  return (
    <Page
      title={text('flights_hotels_and_flights', 'Hotels and flights')}
      action={
        <View style={styles.actions}>
          {!isFlights && (
            <BarButton
              iconName="heart-line"
              label={text('favourites', 'Favourites')}
              onPress={() => go('BottomHotel', 'Favourites', {returnToHospitality: true})}
            />
          )}
          <BarButton
            iconName="ticket-line"
            label={text('flights_my_bookings', 'My bookings')}
            onPress={openBookings}
          />
        </View>
      }
      underBar={
        offered.hotels &&
        offered.flights && (
          <PillTabs
            tabs={[
              {key: 'hotels', label: text('flights_hotels_half', 'Hotels')},
              {key: 'flights', label: text('flights_flights_half', 'Flights')},
            ]}
            chosen={half}
            onChoose={choose}
          />
        )
      }
      footer={isFlights && <CustomBottomFlightsNav flightData={flights} />}>
      {isFlights ? <FlightsContent /> : <HotelsContent subView />}
      {hasCare && <FloatingChatButton bottomOffset={hp(16)} rightOffset={wp(16)} />}
    </Page>
  );
}

const styles = StyleSheet.create({actions: {flexDirection: 'row', gap: wp(8)}});
