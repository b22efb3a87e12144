import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {MapTopBar} from '@/components/map/MapTopBar';
import {colors} from '@/constants/palette';
import {AppMap, type MapCamera, MapMarker} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {EventsParams} from '@/navigation/verticalParams';
import {wp} from '@/utils/sizing';

const SPAN = 0.01;
const MOVE_AFTER_MS = 500;

/** Where an event takes place, on the whole screen. */
export default function EventMap() {
  const text = useText();
  const {params} = useRoute<RouteProp<EventsParams, 'EventMap'>>();
  const latitude = Number(params?.latitude ?? 0);
  const longitude = Number(params?.longitude ?? 0);
  const {address, title} = params ?? {};
  const isKnown = Boolean(latitude && longitude);
  const camera = useRef<MapCamera>(null);
  useEffect(() => {
    const timer = setTimeout(
      () =>
        camera.current?.moveTo(
          {latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN},
          MOVE_AFTER_MS,
        ),
      MOVE_AFTER_MS,
    );
    return () => clearTimeout(timer);
  }, [latitude, longitude]);
  return (
    <View style={styles.page}>
      {isKnown && (
        <AppMap
          camera={camera}
          region={{latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN}}>
          <MapMarker
            point={{latitude, longitude}}
            anchor={{x: 0.5, y: 1}}
            label={[title || text('event_location', 'Event Location'), address]
              .filter(Boolean)
              .join(', ')}>
            <Icon name="map-pin-line" size={wp(44)} color={colors.primary} />
          </MapMarker>
        </AppMap>
      )}
      <MapTopBar title={title || text('map', 'Map')} subtitle={address} />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: colors.background}});
