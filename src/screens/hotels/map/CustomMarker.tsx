import {memo} from 'react';

import {MapMarker} from '@/device/map';
import type {Hotel} from '@/records/hotel';

import {MapPin} from './MapPin';

type Props = {
  hotel: Hotel;
  label: string;
  isSelected: boolean;
  handleMarkerPress: (hotel: Hotel) => void;
};

const TIP = {x: 0.5, y: 1};
const MIDDLE = {x: 0.5, y: 0.5};

/** Drawn again only when its price changes, or when it is chosen or left. */
export const CustomMarker = memo(function CustomMarker(props: Props) {
  const {hotel, label, isSelected, handleMarkerPress} = props;
  const {lat: latitude = 0, lng: longitude = 0, name} = hotel;
  return (
    <MapMarker
      point={{latitude, longitude}}
      label={`${name}, ${label}`}
      anchor={isSelected ? TIP : MIDDLE}
      zIndex={isSelected ? 100 : 1}
      onPress={() => handleMarkerPress(hotel)}>
      <MapPin isSelected={isSelected}>{label}</MapPin>
    </MapMarker>
  );
});
