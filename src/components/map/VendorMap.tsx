import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import LocationPurplePin from '@/components/icons/LocationPurplePin';
import {PaintedPicture} from '@/components/PaintedPicture';
import {BLACK} from '@/constants/palette';
import {AppMap, type MapCamera, MapMarker} from '@/device/map';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

export type VendorMapProps = {
  latitude?: number | string;
  longitude?: number | string;
  /** The marker shows it in place of a pin. */
  restLogo?: string;
  showMarker?: boolean;
};

const FALLBACK = {latitude: 25.3841686, longitude: 51.5254789};
const span = (degrees: number) => ({latitudeDelta: degrees, longitudeDelta: degrees});
const WAIT_MS = 500;
const MOVE_MS = 1500;
const TIP = {x: 0.5, y: 1};

/** A live map around one vendor, which takes no gestures. */
export default function VendorMap({restLogo, showMarker = true, ...given}: VendorMapProps) {
  const text = useText();
  const camera = useRef<MapCamera>(null);
  const hasPlace = Boolean(given.latitude && given.longitude);
  const latitude = Number(given.latitude) || FALLBACK.latitude;
  const longitude = Number(given.longitude) || FALLBACK.longitude;

  useEffect(() => {
    if (!hasPlace) {
      return;
    }
    const move = () => camera.current?.moveTo({latitude, longitude, ...span(0.02)}, MOVE_MS);
    const timer = setTimeout(move, WAIT_MS);
    return () => clearTimeout(timer);
  }, [hasPlace, latitude, longitude]);

  return (
    <AppMap
      camera={camera}
      region={{latitude, longitude, ...span(0.01)}}
      look="Light"
      gestures="none">
      {hasPlace && showMarker && (
        <MapMarker
          point={{latitude, longitude}}
          label={text('map_shop', 'Shop')}
          anchor={TIP}
          isChanging={Boolean(restLogo)}>
          {restLogo ? (
            <View style={styles.marker}>
              <View style={styles.head}>
                <PaintedPicture source={restLogo} style={styles.logo} />
              </View>
              <View style={styles.stick} />
              <View style={styles.shadow} />
            </View>
          ) : (
            <LocationPurplePin />
          )}
        </MapMarker>
      )}
    </AppMap>
  );
}

const styles = StyleSheet.create({
  marker: {alignItems: 'center'},
  head: {padding: wp(4), borderRadius: 100, backgroundColor: BLACK},
  logo: {width: wp(24), height: wp(24), borderRadius: wp(16)},
  stick: {width: wp(3), height: hp(8), backgroundColor: BLACK},
  shadow: {width: wp(10), height: 3, borderRadius: 5, backgroundColor: 'rgba(0, 0, 0, 0.25)'},
});
