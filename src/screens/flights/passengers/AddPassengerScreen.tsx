import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';

import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppSelector} from '@/store/hooks';

import {PassengerForm} from './PassengerForm';

type Props = {route: {params?: Partial<HospitalityParams['AddPassenger']>}};

/** Who one of the passengers is. */
export default function AddPassengerScreen({route: {params}}: Props) {
  const text = useText();
  const goBack = useGoBack();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const {passengersInformation, passengerFormFields} = useAppSelector(selectFlightsState);
  const entry = passengersInformation.find(({id}) => id === params?.passengerId);
  return entry && passengerFormFields.length > 0 ? (
    <PassengerForm
      key={entry.id}
      entry={entry}
      onDone={updatedPassenger => navigation.navigate('PassengerInformation', {updatedPassenger})}
    />
  ) : (
    <Page>
      <NothingHere
        icon="user-line"
        title={text('flights_no_passenger', 'Choose a flight first')}
        message={text(
          'flights_no_passenger_hint',
          'Passengers belong to a flight. Search again and choose a fare.',
        )}
        action={{label: text('go_back', 'Go back'), onPress: goBack}}
      />
    </Page>
  );
}
