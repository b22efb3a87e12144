import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useSnackbar} from '@/components/feedback';
import {Layer} from '@/components/LayerHost';
import Loader from '@/components/Loader';
import {CenterPin} from '@/components/map/CenterPin';
import {MapButton} from '@/components/map/MapButton';
import {PhoneMark} from '@/components/map/PhoneMark';
import {colors} from '@/constants/palette';
import {AppMap, type MapCamera} from '@/device/map';
import {useText} from '@/hooks/useText';
import {initialLocData} from '@/screens/location/shared/initialLocData';
import {PlaceSearch} from '@/screens/location/shared/PlaceSearch';
import {usePhonePosition} from '@/screens/location/shared/usePhonePosition';
import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import {useAppSelector} from '@/store/hooks';
import {RideStep, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {hp, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {ConfirmPickupScreen} from './ConfirmPickupScreen';
import {NearbyDrivers} from './NearbyDrivers';
import {NearbyPoints} from './NearbyPoints';
import {RidePoints} from './RidePoints';
import {pointOf} from './spotRules';
import {useMapMode} from './useMapMode';
import {useRideFrame} from './useRideFrame';
import {useRidePin} from './useRidePin';

const SPAN = {latitudeDelta: 0.01, longitudeDelta: 0.01};
const CLOSER = {latitudeDelta: 0.0041909090909090915, longitudeDelta: 0.0019136363636363637};

/** Points that a marker with its label takes above and beside its tip. */
const LABEL = 78;

type Props = {
  /** What the bar and the panel of the current step cover, in points. */
  covered?: {top?: number; bottom?: number};
};

/**
 * The map behind every step of a booking; it fills its parent. While a place is chosen on it, it draws
 * the pin and the panel that confirms the place.
 */
export function RideMapView({covered: {top = wp(100), bottom = wp(330)} = {}}: Props) {
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const camera = useRef<MapCamera>(null);
  const {step, pickUpAddress, dropAddress, currentLocation, loading, pickupPoints, goBanners} =
    useAppSelector(selectRideBooking);
  const isHuawei = useAppSelector(state => state.app.isHuawei);
  const mode = useMapMode();
  const [isSatelite, setSatelite] = useState(initialLocData.isSatelite);
  const [ToggleSearch, setToggleSearch] = useState(initialLocData.ToggleSearch);
  const {pin, moveTo, onMove, onSettled} = useRidePin(camera);
  const position = usePhonePosition({
    onFound: point => moveTo({...point, ...SPAN}, 1000),
    onMissing: isRefused =>
      isRefused ||
      openSnackbar({
        variant: 'error',
        position: 'top',
        message: text('ride_no_position', 'We could not find where you are.'),
      }),
  });
  // Found after the pin has gone, it would pull the map away from the ride.
  const stopLocating = useEffectEvent(position.stop);
  useEffect(() => () => stopLocating(), [mode]);
  useRideFrame(camera, {top: top + LABEL, bottom: bottom + wp(16), sides: LABEL});

  const [region] = useState(() => {
    const {latitude, longitude} = currentLocation ?? initialLocData.currentLocation;
    return {latitude, longitude, ...SPAN};
  });
  const customer = position.phone ?? currentLocation;
  const cars = goBanners?.find_nearby;
  // A panel may leave no more than a strip of the map.
  const hasRoom = mode !== null || SCREEN_HEIGHT - top - bottom > hp(280);
  return (
    <View style={styles.screen}>
      <AppMap
        camera={camera}
        region={region}
        look="Light"
        kind={isSatelite ? 'satellite' : 'standard'}
        onMove={() => {
          position.stop();
          onMove();
        }}
        onSettled={onSettled}>
        {customer && <PhoneMark point={customer} />}
        {mode && pickUpAddress && dropAddress && <NearbyPoints points={pickupPoints} />}
        {pickUpAddress && cars?.is_enabled && (
          <NearbyDrivers coordinate={pointOf(pickUpAddress)} settings={cars} />
        )}
        {step !== RideStep.places && (mode === null || mode === 'spot') && <RidePoints />}
      </AppMap>
      {mode && <CenterPin isLifted={pin.status === 'moving'} />}
      <View style={[styles.foot, mode === null && {bottom}]}>
        {!isHuawei && hasRoom && (
          <View style={styles.tools}>
            <MapButton
              isOn={isSatelite}
              iconName="ri-earth-line"
              label={text('satellite_map', 'Satellite picture')}
              onPress={() => setSatelite(!isSatelite)}
            />
            {mode && (
              <MapButton
                isOn
                iconName="ri-navigation-fill"
                label={text('my_location', 'My location')}
                onPress={() => void position.locate({leadsToSettings: true})}
              />
            )}
          </View>
        )}
        {mode && (
          <ConfirmPickupScreen mode={mode} pin={pin} onSearch={() => setToggleSearch(true)} />
        )}
      </View>
      {mode && ToggleSearch && (
        <Layer>
          <PlaceSearch
            near={pin.currentLocation}
            country={HOME_PHONE_COUNTRY.iso2}
            onClose={() => setToggleSearch(false)}
            onPlace={place => {
              setToggleSearch(false);
              position.stop();
              moveTo({...place, ...CLOSER}, 2000);
            }}
          />
        </Layer>
      )}
      {loading && <Loader />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {...StyleSheet.absoluteFill, backgroundColor: colors.background},
  foot: {position: 'absolute', start: 0, end: 0, bottom: 0, pointerEvents: 'box-none'},
  tools: {alignSelf: 'flex-end', gap: hp(8), marginEnd: wp(12), marginBottom: hp(16)},
});
