import {useNavigation} from '@react-navigation/native';

import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {useText} from '@/hooks/useText';

/**
 * In place of a page whose flight is gone: a reload has kept the address alone, or the booking is over,
 * and Back has led to it after a payment that failed.
 */
export function NoFlightChosen({title}: {title: string}) {
  const text = useText();
  const navigation = useNavigation();
  return (
    <Page title={title}>
      <NothingHere
        icon="flight"
        title={text('flights_no_passenger', 'Choose a flight first')}
        action={{
          label: text('flights_search_flights', 'Search flights'),
          onPress: () =>
            navigation.navigate('HospitalityNavigator', {screen: 'HospitalitySearchScreen'}),
        }}
      />
    </Page>
  );
}
