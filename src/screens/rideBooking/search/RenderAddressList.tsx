import {CommonActions, useNavigation} from '@react-navigation/native';
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import PersonPinIcon from '@/components/icons/PersonPinIcon';
import {SectionCard} from '@/components/SectionCard';
import {useText} from '@/hooks/useText';
import {PlaceLine, PlaceRow} from '@/screens/rideBooking/places/PlaceRow';
import {PLACE_ICONS} from '@/screens/rideBooking/places/savedPlace';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {hp} from '@/utils/sizing';

import type {ListedPlace} from './addressLists';
import {useSuggestionSelection} from './useSuggestionSelection';

const ICONS = {...PLACE_ICONS, here: PersonPinIcon, found: PersonPinIcon};

type Props = {
  data?: readonly ListedPlace[];
  title?: string;
  /** With the ways to the map and to the saved places. */
  showDefault?: boolean;
};

/** Places to choose from. A tap fills the field that is in focus. */
export function RenderAddressList({data = [], title, showDefault = true}: Props) {
  const text = useText();
  const navigation = useNavigation();
  const {focusedField, lookUps, savedAddresses} = useAppSelector(selectRideBooking);
  const {onSuggestionSelection, openMap} = useSuggestionSelection();
  if (data.length === 0 && !showDefault) {
    return null;
  }

  const isLookingUp = data.some(({key}) => key === lookUps[focusedField]);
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
