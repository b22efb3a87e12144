import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import LocationPurplePin from '@/components/icons/LocationPurplePin';
import {PaintedPicture} from '@/components/PaintedPicture';
import {colors} from '@/constants/palette';
import {AppMap, type MapCamera, MapLine, MapMarker} from '@/device/map';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import {useAppDispatch} from '@/store/hooks';
import {getRoutesAction} from '@/store/orders/trackRequests';
import {hp} from '@/utils/sizing';

/** A few streets around a door. */
export const regionOf = ({latitude, longitude}: Point) => ({
  latitude,
  longitude,
  latitudeDelta: 0.008298,
  longitudeDelta: 0.003789,
});

/** A map takes no camera move until it has been laid out. */
export const CAMERA_WAIT_MS = 1500;

/** The customer's pin is 44 points high, on a small screen too. */
const INSETS = {top: Math.max(hp(50), 50), bottom: hp(20), sides: hp(25)};
const TIP = {x: 0.5, y: 1};

const latLng = ({latitude, longitude}: Point) => ({lat: latitude, lng: longitude});

export function CustomerMarker({point, label}: {point: Point; label?: string}) {
  const text = useText();
  return (
    <MapMarker point={point} anchor={TIP} label={label ?? text('You')}>
      <LocationPurplePin />
    </MapMarker>
  );
}

type Props = {
  source: Point;
  destination: Point;
  /** Of whoever is at the source; without one there is an icon. */
  logo?: string;
  icon?: string;
  /** Whose door the destination is, if not the customer's. */
  recipient?: string;
};

/** Two ends and the road between them. It fills its parent. */
export function RouteMap({source, destination, logo, icon = 'store', recipient}: Props) {
  const dispatch = useAppDispatch();
  const camera = useRef<MapCamera>(null);
  const ends = {source: latLng(source), destination: latLng(destination)};
  const {reply} = useLoad(signal => dispatch(getRoutesAction(ends, {signal})).unwrap(), ends);
  const road = reply?.data?.polyline;

  useEffect(() => {
    const fit = () => camera.current?.fit([source, destination, ...(road ?? [])], INSETS);
    fit();
    const timer = setTimeout(fit, CAMERA_WAIT_MS);
    return () => clearTimeout(timer);
  }, [source, destination, road]);

  return (
    <AppMap camera={camera} region={regionOf(destination)} look="Light" gestures="flat">
      {road && <MapLine points={road} color={colors.primary} width={3} />}
      <MapMarker point={source} zIndex={1} isChanging={Boolean(logo)}>
        <View style={styles.source}>
          {logo ? (
            <PaintedPicture source={logo} style={styles.logo} />
          ) : (
            <Icon name={icon} size={18} />
          )}
        </View>
      </MapMarker>
      <CustomerMarker point={destination} label={recipient} />
    </AppMap>
  );
}

const styles = StyleSheet.create({
  source: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.primary,
    borderRadius: 16,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  logo: {width: 28, height: 28},
});
