import {CommonActions, useNavigation} from '@react-navigation/native';
import {Fragment, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import PersonPinIcon from '@/components/icons/PersonPinIcon';
import {SectionCard} from '@/components/SectionCard';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {isPickUpChosen} from '@/screens/rideBooking/pickUpHere';
import {PlaceLine, PlaceRow} from '@/screens/rideBooking/places/PlaceRow';
import {PLACE_ICONS} from '@/screens/rideBooking/places/savedPlace';
import {foundAddress} from '@/screens/rideBooking/rideAddress';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  RideStep,
  selectRideBooking,
  selectStep,
  setCurrentSnap,
  setDropAddress,
  setPickUpAddress,
  setPickUpAndDropAddress,
  setShowDropOffAddressModal,
  setShowPickUpAddressModel,
} from '@/store/rideBooking/rideBookingSlice';
import {hp} from '@/utils/sizing';

import type {ListedPlace} from './addressLists';
import {fetchPlaceDetails} from './GooglePlaces';
import type {RideField} from './useRideSearch';

const ICONS = {...PLACE_ICONS, here: PersonPinIcon, found: PersonPinIcon};

type Props = {
  data?: readonly ListedPlace[];
  title?: string;
  /** With the ways to the map and to the saved places. */
  showDefault?: boolean;
};

/** The latest tap for each field, in whichever list: one that is still looked up gives way to it. */
const tapped: Partial<Record<RideField, ListedPlace>> = {};

/** Places to choose from. A tap fills the field that is in focus. */
export function RenderAddressList({data = [], title, showDefault = true}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const notice = useNotice();
  const readState = useReadState();
  const isListed = usePresence();
  const isOnPage = usePresence({isRow: true});
  const {focusedField, savedAddresses} = useAppSelector(selectRideBooking);
  const [isLookingUp, setLookingUp] = useState(false);
  if (data.length === 0 && !showDefault) {
    return null;
  }

  const placeNow = () => {
    const {pickUpAddress, dropAddress} = selectRideBooking(readState());
    return focusedField === 'PICK' ? pickUpAddress : dropAddress;
  };
  async function onSuggestionSelection(place: ListedPlace) {
    const {address, description, kind} = place;
    Keyboard.dismiss();
    tapped[focusedField] = place;
    const held = placeNow();
    let chosen = 'place_id' in address ? null : address;
    if ('place_id' in address) {
      setLookingUp(true);
      const point = await fetchPlaceDetails(address.place_id);
      setLookingUp(false);
      chosen = point && foundAddress(description, point);
    }
    // Whoever has gone on to the other field still means this place; whoever types on in its own does not.
    const now = selectRideBooking(readState());
    const hasGoneOn = now.focusedField !== focusedField;
    // Nor does whoever has chosen another place for it meanwhile. A position is no choice.
    const isReplaced =
      tapped[focusedField] !== place ||
      (placeNow() !== held && (focusedField === 'DROP' || isPickUpChosen(readState())));
    if (!(hasGoneOn ? isOnPage() && !isReplaced : isListed())) {
      return;
    }
    if (!chosen) {
      notice(text('something_went_wrong', 'Something went wrong.'), {title: ''});
      return;
    }
    const isSaved = kind === 'home' || kind === 'work' || kind === 'other';
    AnalyticService.recordEvent('go_booking_dropoff_address_selected', null, {
      ...(!isSaved && {lat: chosen.lat, lng: chosen.long, label: chosen.title}),
      screen_name: 'go_dropoff_location',
    });
    const fillOwn = focusedField === 'PICK' ? setPickUpAddress : setDropAddress;
    dispatch((hasGoneOn ? fillOwn : setPickUpAndDropAddress)(chosen));
    if (now.showPickUpAddressModal || now.showDropOffAddressModal) {
      // Whoever is setting the other place on the map stays there.
      openMap(now.focusedField);
    }
  }
  function openMap(field: RideField) {
    dispatch(selectStep(RideStep.map));
    dispatch(setCurrentSnap(0));
    const show = field === 'PICK' ? setShowPickUpAddressModel : setShowDropOffAddressModal;
    dispatch(show(true));
  }

  const ways = [
    {
      key: 'map',
      icon: 'map-pin-line',
      label: text('set_location_on_map', 'Set location on the map'),
      onPress: () => openMap(focusedField),
    },
    {
      key: 'saved',
      icon: 'list-check',
      label: text('my_saved_address', 'My saved addresses'),
      onPress: () =>
        navigation.dispatch(CommonActions.navigate('GoSavedAddress', {fills: focusedField})),
    },
  ];
  return (
    <SectionCard
      title={title}
      titleAlign="left"
      titleContainerStyle={styles.title}
      style={styles.card}>
      <View style={isLookingUp && styles.waiting}>
        {data.map((place, index) => (
          <Fragment key={place.key}>
            {index > 0 && <PlaceLine />}
            <PlaceRow
              icon={ICONS[place.kind]}
              title={place.title || place.description}
              below={place.title ? place.description : undefined}
              lines={place.title ? [1, 2] : [3, 0]}
              onPress={() => void onSuggestionSelection(place)}
            />
          </Fragment>
        ))}
        {showDefault &&
          ways
            .slice(0, savedAddresses.length > 0 ? 2 : 1)
            .map(({key, icon, label, onPress}, at) => (
              <Fragment key={key}>
                {data.length + at > 0 && <PlaceLine />}
                <PlaceRow icon={icon} title={label} onPress={onPress} />
              </Fragment>
            ))}
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: {paddingVertical: hp(4)},
  title: {paddingHorizontal: 0},
  waiting: {opacity: 0.5, pointerEvents: 'none'},
});
