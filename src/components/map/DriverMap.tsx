import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {AppMap, MapLine, MapMarker} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import {wp} from '@/utils/sizing';

import {Customer, Driver, Restaurant} from './driverMapMarks';
import {MapButton} from './MapButton';
import {MovingMarker} from './MovingMarker';
import {useFollowingCamera} from './useFollowingCamera';
import {type DriverSource, useLiveDriver} from './useLiveDriver';

type Props = {
  height: number;
  /** How much of it a header and the next card cover. */
  covered?: {top?: number; bottom?: number};
  customer: {point: Point; image?: string};
  vendor?: {point: Point; image?: string; logo?: string; name?: string};
  /** `turns` when the picture is seen from above and heads north. */
  driver: DriverSource & {image?: string; turns?: boolean};
  /** Floats over the map. */
  notice?: string;
};

const SPAN = {latitudeDelta: 0.0461, longitudeDelta: 0.02105};
const TIP = {x: 0.5, y: 1};
const NOTICE_HEIGHT = 44;

/** Vendor, customer and driver, with the route between them, while something is on its way. */
export function DriverMap(props: Props) {
  const {height, covered: {top = 0, bottom = 0} = {}, customer, vendor, driver, notice} = props;
  const text = useText();
  const {driver: place, route} = useLiveDriver(customer.point, driver);
  const ends = [customer.point, ...(place || !vendor ? [] : [vendor.point]), ...route];
  const {camera, isFollowing, onMove, showAll} = useFollowingCamera(place, ends, {
    top: top + (notice ? NOTICE_HEIGHT : 0) + 36,
    bottom: bottom + 36,
    sides: 56,
  });
  return (
    <View style={[styles.map, {height}]}>
      <AppMap camera={camera} region={{...customer.point, ...SPAN}} onMove={onMove}>
        {vendor && (
          <MapMarker point={vendor.point} anchor={TIP} label={vendor.name}>
            <Restaurant image={vendor.image} logo={vendor.logo} />
          </MapMarker>
        )}
        <MapMarker point={customer.point} anchor={TIP} label={text('You', 'You')}>
          <Customer image={customer.image} />
        </MapMarker>
        {place ? (
          <MovingMarker
            key={driver.driverId}
            point={place}
            zIndex={2}
            label={text('Delivery_Executive', 'Your rider')}
            turns={Boolean(driver.image && driver.turns)}
            route={{points: route, color: colors.primary, width: 5}}>
            <Driver image={driver.image} />
          </MovingMarker>
        ) : (
          route.length > 0 && <MapLine points={route} color="#B98AEB" />
        )}
      </AppMap>
      {top > 0 && (
        <Gradient
          colors={['rgba(32, 6, 66, 0.45)', 'rgba(32, 6, 66, 0)']}
          style={[styles.shade, {height: top + 16}]}
        />
      )}
      <View style={[styles.controls, {top}]}>
        {notice ? (
          <View style={[shadows.floating, styles.notice]}>
            <CustomText type="P3_MEDIUM" line={2} color={colors.TextSelected}>
              {notice}
            </CustomText>
          </View>
        ) : null}
        {!isFollowing && (
          <View style={styles.recentre}>
            <MapButton
              isOn
              iconName="navigation"
              label={text('track_recentre', 'Show the whole route')}
              onPress={showAll}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: {overflow: 'hidden', backgroundColor: '#ECF1F4'},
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
  notice: {
    flex: 1,
    justifyContent: 'center',
    minHeight: wp(48),
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: wp(24),
    backgroundColor: colors.white,
  },
  recentre: {marginStart: 'auto'},
});
