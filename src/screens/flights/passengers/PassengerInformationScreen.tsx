import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect, useEffectEvent} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {PassengerEntry} from '@/records/flight';
import {NoFlightChosen} from '@/screens/flights/pieces/NoFlightChosen';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectFlightsState, updatePassengerInformation} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {ChosenFlight} from './ChosenFlight';
import {PassengerRow} from './PassengerRow';
import {usePassengers} from './usePassengers';

type Props = {route: {params?: HospitalityParams['PassengerInformation']}};

/** Everybody who flies, and whose details are still missing. */
export default function PassengerInformationScreen({route: {params}}: Props) {
  const title = useText()('flights_passenger_information', 'Passengers');
  const hasFare = useAppSelector(state => selectFlightsState(state).selectedCabinToken !== null);
  return hasFare ? (
    <Passengers title={title} updatedPassenger={params?.updatedPassenger} />
  ) : (
    <NoFlightChosen title={title} />
  );
}

function Passengers({title, updatedPassenger}: {title: string; updatedPassenger?: PassengerEntry}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const passengers = usePassengers();
  const {selectedFlight, selectedCabin} = useAppSelector(selectFlightsState);

  const take = useEffectEvent((updated: PassengerEntry) => {
    dispatch(updatePassengerInformation(updated));
    // It holds a passport: the store is the one place for it.
    navigation.setParams({updatedPassenger: undefined});
  });
  useEffect(() => {
    if (updatedPassenger) {
      take(updatedPassenger);
    }
  }, [updatedPassenger]);

  const handlePassengerPress = ({id, type}: PassengerEntry) => {
    AnalyticService.recordEvent('flights_passenger_info_row_clicked', null, {
      'Screen Name': 'Passenger Information',
      component: 'passenger_row',
      passenger_id: id,
      passenger_type: type,
    });
    navigation.navigate('AddPassenger', {passengerId: id});
  };

  return (
    <Page
      title={title}
      footer={
        <PageFooter>
          <ButtonV2
            disabled={passengers.length === 0 || passengers.some(({isCompleted}) => !isCompleted)}
            onPress={() => navigation.navigate('ContactDetails')}>
            {text('continue', 'Continue')}
          </ButtonV2>
        </PageFooter>
      }>
      <PageScroll>
        {selectedFlight && <ChosenFlight flight={selectedFlight} fare={selectedCabin} />}
        <Card>
          {passengers.map((entry, index) => (
            <PassengerRow
              key={entry.id}
              entry={entry}
              isFirst={index === 0}
              onPress={handlePassengerPress}
            />
          ))}
        </Card>
      </PageScroll>
    </Page>
  );
}
