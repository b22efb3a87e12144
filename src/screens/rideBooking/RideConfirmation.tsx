import {
  type NavigationProp,
  type ParamListBase,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import {useEffect, useEffectEvent, useLayoutEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useBarBottom} from '@/components/headers/barPlace';
import {NavbarBack, TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {MapTopBar, useMapTopSpace} from '@/components/map/MapTopBar';
import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {RideParams} from '@/navigation/verticalParams';
import {isSameId} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {movaroGoConfigAction} from '@/store/rideBooking/rideBookingRequests';
import {
  resetRideBooking,
  RideStep,
  selectContact,
  selectRideBooking,
  selectStep,
  setLoading,
  setLookUp,
} from '@/store/rideBooking/rideBookingSlice';

import {RideMapView} from './map/RideMapView';
import {handOffIn} from './openings';
import {RideFlowRenderer} from './RideFlowRenderer';
import {useHandOff} from './useHandOff';

/** What the customer does at present; a map without a bar has no title. */
function useStepTitle(): string {
  const text = useText();
  const booking = useAppSelector(selectRideBooking);
  if (booking.step === RideStep.vehicles) {
    return text('select_ride', 'Select Ride');
  }
  if (booking.step !== RideStep.map) {
    return '';
  }
  if (booking.showPickUpAddressModal) {
    return text('select_pickup', 'Select Pickup address');
  }
  if (booking.showDropOffAddressModal) {
    return text('select_dropoff', 'Select DropOff address');
  }
  return booking.pickUpAddress && booking.dropAddress
    ? text('confirm_pickup', 'Confirm the Pickup spot')
    : '';
}

type Props = {route: {params?: RideParams['RIDE_Home']}};
type Page = Pick<NavigationProp<ParamListBase>, 'getParent' | 'setOptions'>;

/** The booking screen: a map, and over it the panel of the current step. */
export default function RideConfirmation({route: {params}}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const leave = useGoBack();
  const isFocused = useIsFocused();
  const title = useStepTitle();
  const top = useMapTopSpace();
  const barBottom = useBarBottom();
  const [panelHeight, setPanelHeight] = useState(0);
  const {step, showPickUpAddressModal, showDropOffAddressModal, booked} =
    useAppSelector(selectRideBooking);
  const [before] = useState(() => (isSameId(booked?.trip, params?.again) ? booked : null));
  // A ride that was left at a later step goes on there, and stays for whom it was: nothing says so any more.
  const [isGoingOn, setGoingOn] = useState(() => step !== RideStep.places && !handOffIn(params));
  const [banner, setBanner] = useState(params?.bannerSelected);
  useHandOff(params);

  useEffect(() => {
    AnalyticService.recordEvent('go_screen_view', null, {screen_name: 'Ride'});
    dispatch(movaroGoConfigAction())
      .unwrap()
      .catch((error: Error) => console.warn('Config api Error', error.message));
  }, [dispatch]);
  useEffect(() => {
    if (!isGoingOn) {
      dispatch(selectContact(before?.rider ?? null));
    }
  }, [before, dispatch, isGoingOn]);

  const goBack = () => {
    // Places that were handed over may still wait for their price.
    dispatch(setLoading(false));
    if (step === RideStep.payment) {
      AnalyticService.recordEvent('go_booking_abandoned');
    }
    if (step === RideStep.vehicles || showPickUpAddressModal || showDropOffAddressModal) {
      if (params?.nav_from === 'home') {
        leave();
      }
      setBanner(undefined);
      setGoingOn(false);
      dispatch(resetRideBooking());
      dispatch(selectStep(RideStep.places));
    } else {
      dispatch(selectStep(step - 1));
    }
  };
  // The system's Back goes back one step too. On the first one it leaves, and so does an iPhone's swipe,
  // which would otherwise close one of the stacks that the page stands in.
  const isOnWay = isFocused && step > RideStep.places;
  useBackRequest(isOnWay, goBack);
  useLayoutEffect(() => {
    if (!isOnWay) {
      return undefined;
    }
    const pages: Page[] = [];
    for (let page: Page | undefined = navigation; page; page = page.getParent()) {
      pages.push(page);
    }
    pages.forEach(page => page.setOptions({gestureEnabled: false}));
    return () => pages.forEach(page => page.setOptions({gestureEnabled: undefined}));
  }, [navigation, isOnWay]);

  // Whoever leaves from the first step begins anew next time, from the same pick-up.
  const forget = useEffectEvent(() => {
    if (step === RideStep.places) {
      dispatch(resetRideBooking());
      // One that is still looked up was given up with the page.
      dispatch(setLookUp({field: 'PICK'}));
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', () => forget()), [navigation]);

  return (
    <View style={styles.page}>
      <RideMapView covered={{top: title === '' ? top : barBottom, bottom: panelHeight}} />
      <RideFlowRenderer
        selected_banner={banner}
        onBannerUsed={() => setBanner(undefined)}
        rideSelected={params?.rideSelected ?? before?.vehicle ?? undefined}
        onHeight={setPanelHeight}
      />
      {title !== '' && (
        <View style={styles.bar}>
          <TopNavbarV3 disableShadow title={title} left={<NavbarBack onPress={goBack} />} />
        </View>
      )}
      {step === RideStep.payment && <MapTopBar onBack={goBack} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  bar: {position: 'absolute', top: 0, start: 0, end: 0},
});
