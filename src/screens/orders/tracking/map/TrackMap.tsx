import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {MovingMarker} from '@/components/map/MovingMarker';
import {colors} from '@/constants/palette';
import {AppMap, type MapCamera, MapLine, MapMarker} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import type {OrderTrackReply} from '@/records/orderTrack';
import {pointsOf} from '@/screens/orders/tracking/orderKind';
import {useHeaderHeight} from '@/screens/orders/tracking/OrderTrackHeader';
import {hp, wp} from '@/utils/sizing';

import {Customer, Driver, Restaurant} from './markers';
import {useDriver} from './useDriver';

const SPAN = {latitudeDelta: 0.0461, longitudeDelta: 0.02105};
const TIP = {x: 0.5, y: 1};
const REFIT_AFTER_MS = 500;
/** As slow as the driver glides, who would else be left outside the picture. */
const FOLLOW_MS = 4000;
/** The next card lies over the map's lower edge. */
const OVERLAP = wp(24);

/** Vendor, customer and driver, with the route between them. */
export function TrackMap({dataResponse: reply}: {dataResponse: OrderTrackReply}) {
  const {data: order, info_message} = reply;
  const text = useText();
  const headerHeight = useHeaderHeight();
  const {driver, route} = useDriver(reply);
  const {customer, vendor} = pointsOf(order);
  const camera = useRef<MapCamera>(null);
  const fitted = useRef<{from?: Point}>(undefined);
  /** Until the customer moves the map. */
  const [isFollowing, setFollowing] = useState(true);

  const adjuctMapCamera = useEffectEvent((durationMs: number) => {
    const from = driver ?? vendor;
    // The marker is still at the position before.
    const points = [customer, from, fitted.current?.from, ...route].filter(
      one => one !== undefined,
    );
    const top = headerHeight + (info_message ? 80 : 36);
    camera.current?.fit(points, {top, bottom: OVERLAP + 36, sides: 56}, durationMs);
    fitted.current = {from};
  });
  const hasRoute = route.length > 0;
  useEffect(() => {
    if (isFollowing) {
      adjuctMapCamera(fitted.current ? REFIT_AFTER_MS : 0);
    }
  }, [isFollowing, hasRoute]);
  useEffect(() => {
    if (!isFollowing || !driver) {
      return undefined;
    }
    const timer = setTimeout(() => adjuctMapCamera(FOLLOW_MS), REFIT_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isFollowing, driver]);

  if (!customer) {
    return null;
  }
  const driverImage = order.order_tracking_driver_icon;
  return (
    <View style={[styles.map, {height: headerHeight + hp(300)}]}>
      <AppMap camera={camera} region={{...customer, ...SPAN}} onMove={() => setFollowing(false)}>
        {vendor && (
          <MapMarker point={vendor} anchor={TIP} label={order.name_english}>
            <Restaurant image={order.order_tracking_vendor_icon} logo={order.rest_logo} />
          </MapMarker>
        )}
        <MapMarker point={customer} anchor={TIP} label={text('You', 'You')}>
          <Customer image={order.order_tracking_customer_icon} />
        </MapMarker>
        {driver ? (
          <MovingMarker
            key={order.driver_id}
            point={driver}
            zIndex={2}
            label={text('Delivery_Executive', 'Your rider')}
            turns={Boolean(driverImage && reply.order_details.isMarkerRotationEnabled)}
            route={{points: route, color: colors.primary, width: 5}}>
            <Driver image={driverImage} />
          </MovingMarker>
        ) : (
          hasRoute && <MapLine points={route} color="#B98AEB" />
        )}
      </AppMap>
      <Gradient
        colors={['rgba(32, 6, 66, 0.45)', 'rgba(32, 6, 66, 0)']}
        style={[styles.shade, {height: headerHeight + 16}]}
      />
      <View style={[styles.controls, {top: headerHeight}]}>
        {info_message ? (
          <View style={[styles.floating, styles.panel]}>
            <CustomText type="P3_MEDIUM" line={2} color={colors.TextSelected}>
              {info_message}
            </CustomText>
          </View>
        ) : null}
        {!isFollowing && (
          <Pressable
            accessibilityRole="button"
            aria-label={text('track_recentre', 'Show the whole route')}
            onPress={() => setFollowing(true)}
            style={[styles.floating, styles.recentre]}>
            <Icon name="navigation" size={20} color={colors.primary} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: {marginBottom: -OVERLAP, overflow: 'hidden', backgroundColor: '#ECF1F4'},
  shade: {position: 'absolute', top: 0, start: 0, end: 0, zIndex: 3, pointerEvents: 'none'},
  controls: {
    position: 'absolute',
    start: 16,
    end: 16,
    zIndex: 3,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    pointerEvents: 'box-none',
  },
  floating: {
    justifyContent: 'center',
    minHeight: wp(40),
    borderRadius: wp(20),
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(23, 32, 50, 0.16)',
  },
  panel: {flex: 1, paddingHorizontal: 16, paddingVertical: 6},
  recentre: {alignItems: 'center', width: wp(40), marginStart: 'auto'},
});
