import {type Ref, useImperativeHandle} from 'react';

import {Customer} from '@/components/map/driverMapMarks';
import {useFollowingCamera} from '@/components/map/useFollowingCamera';
import {VehicleMarker} from '@/components/map/VehicleMarker';
import {colors} from '@/constants/palette';
import {AppMap, MapLine, MapMarker} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import type {Trip} from '@/records/ride';
import {GoMapService} from '@/services/GoMapService';
import {useAppSelector} from '@/store/hooks';
import {selectTripRoute} from '@/store/rideTracking/rideTrackingSlice';

import {pointOf, targetOf} from './target';
import {useDriverCar} from './useDriverCar';

export type LiveTripMapHandle = {handleRecenter: () => void};

type Props = {
  ref?: Ref<LiveTripMapHandle>;
  trip: Trip;
  /** A veil with a pin in its middle lies over the map. */
  isSearching: boolean;
  /** How much of it the panel below covers. */
  covered: number;
};

const TIP = {x: 0.5, y: 1};
/** Degrees that are shown around a pick-up while nobody comes. */
const NEIGHBOURHOOD = 0.008;
const LINE = {color: colors.primary, width: 5};
const NOWHERE: Point[] = [];

const around = ({latitude, longitude}: Point): Point[] =>
  [-1, 1].map(side => ({
    latitude: latitude + side * NEIGHBOURHOOD,
    longitude: longitude + side * NEIGHBOURHOOD,
  }));

/** The car on its way, the road before it, and where it is heading. A new position draws nothing but this. */
export function LiveTripMap({ref, trip, isSearching, covered}: Props) {
  const text = useText();
  const car = useDriverCar(trip);
  const route = useAppSelector(selectTripRoute) ?? NOWHERE;
  const target = targetOf(trip);
  const pickUp = pointOf(trip.ride?.pickUp);
  const dropOff = pointOf(trip.ride?.dropOff);

  const searched = isSearching && pickUp ? around(pickUp) : undefined;
  const shown = searched ?? [...(target ? [target.point] : []), ...route];
  const insets = searched ? {} : {top: 56, bottom: covered + 64, sides: 72};
  const {camera, onMove, showAll} = useFollowingCamera(car?.point, shown, insets);
  useImperativeHandle(ref, () => ({handleRecenter: showAll}));

  const end = target?.point ?? pickUp;
  const other = route[0] ?? (target?.kind === 'dropOff' ? pickUp : dropOff);
  const region = pickUp && dropOff && GoMapService.getInitialRegion(end, other);
  if (!region) {
    return null;
  }
  return (
    <AppMap look="Light" camera={camera} region={region} onMove={onMove}>
      {target && !isSearching && (
        <MapMarker
          key={target.kind}
          point={target.point}
          anchor={TIP}
          label={
            target.kind === 'pickUp'
              ? text('trip_pickup', 'Pick-up')
              : text('trip_dropoff', 'Drop-off')
          }>
          <Customer
            image={target.kind === 'pickUp' ? trip.map?.pickupIconUrl : trip.map?.dropoffIconUrl}
          />
        </MapMarker>
      )}
      {car ? (
        <VehicleMarker
          key={car.driverId}
          point={car.point}
          heading={car.heading}
          durationMs={car.durationMs}
          label={text('trip_car', 'Your car')}
          route={{points: route, ...LINE}}
        />
      ) : (
        !isSearching && route.length > 0 && <MapLine points={route} {...LINE} />
      )}
    </AppMap>
  );
}
