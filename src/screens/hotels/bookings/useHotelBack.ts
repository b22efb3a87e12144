import {useNavigation, useRoute} from '@react-navigation/native';

import {useGo} from '@/hooks/useGo';

/** Bookings and favourites lead back to the search that they were opened from. */
export function useHotelBack() {
  const go = useGo();
  const navigation = useNavigation();
  const params = useRoute().params as {returnToHospitality?: boolean} | undefined;
  return () => {
    if (params?.returnToHospitality) {
      go('HospitalityNavigator', 'HospitalitySearchScreen');
    } else if (navigation.getState()?.routes[0]?.name === 'HospitalityNavigator') {
      go('HospitalityNavigator', 'HospitalitySearchScreen', {entrySource: 'hotel_booking_list'});
    } else if (navigation.getState()?.type === 'stack') {
      // Not a tab of the hotels: home, a notice or the checkout has opened it.
      navigation.goBack();
    } else {
      go('BottomHotel', 'HotelSearch');
    }
  };
}
