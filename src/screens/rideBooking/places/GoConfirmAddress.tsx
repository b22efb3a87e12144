import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageTitle} from '@/components/headers/PageTitle';
import {CenterPin} from '@/components/map/CenterPin';
import {MapTopBar} from '@/components/map/MapTopBar';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {AppMap, type MapCamera} from '@/device/map';
import {useText} from '@/hooks/useText';
import {initialLocData} from '@/screens/location/shared/initialLocData';
import {type PinAddress, usePinAddress} from '@/screens/location/shared/usePinAddress';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {metres} from '@/utils/geo';
import {hp, normalize, wp} from '@/utils/sizing';

import {EditorStep} from './editorSteps';
import {addressOf, readPlaceTexts, type WorkingPlace} from './workingPlace';

const SPAN = {latitudeDelta: 0.01, longitudeDelta: 0.01};
const TOWN = {latitude: 25.38722, longitude: 51.52158};
/** Where the map returns to from abroad. */
const HOME = initialLocData.currentLocation;
const BACK_MS = 1000;
const NEAR_METRES = 100;
/** As exactly as a map can stand on a point. */
const SAME_METRES = 3;

type Props = {
  selectedPlace: WorkingPlace | null;
  onAddressSelection: (place: WorkingPlace) => void;
  onNavigation: (step: EditorStep) => void;
};

/** The place under a pin: the customer agrees with it, or moves the map. */
export function GoConfirmAddress({selectedPlace, onAddressSelection, onNavigation}: Props) {
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const camera = useRef<MapCamera>(null);
  const here = useAppSelector(state => selectRideBooking(state).currentLocation);
  const [start] = useState(() => {
    const {latitude, longitude} = selectedPlace?.currentLocation ?? here ?? TOWN;
    return {latitude, longitude, ...SPAN};
  });
  // A place that was handed on keeps its own address as long as the pin stands on it.
  const [isPicked, setPicked] = useState(selectedPlace === null);

  const {pin, lift, drop} = usePinAddress({
    start,
    read: readPlaceTexts,
    onOutside: point => {
      if (metres(point, HOME) < NEAR_METRES) {
        // Where even that counts as foreign, the map does not fly in circles.
        return;
      }
      openSnackbar({
        message: text('move_pin_back', 'Move the pin to a place in the country.'),
        variant: 'error',
        position: 'top',
      });
      drop(HOME);
      camera.current?.moveTo(HOME, BACK_MS);
    },
  });
  const nameStart = useEffectEvent(() => isPicked && drop(start));
  useEffect(() => void nameStart(), []);

  const confirmSelection = () => {
    haptic('impactLight');
    if (isPicked) {
      const {currentLocation, addressString, subAddress} = pin;
      onAddressSelection({currentLocation, addressString, description: subAddress});
    }
    onNavigation(EditorStep.name);
  };
  return (
    <View style={styles.screen}>
      <FocusedStatusBar barStyle="dark-content" />
      <PageTitle title={text('set_location_on_map', 'Set location on the map')} />
      <View style={styles.map}>
        <AppMap
          camera={camera}
          region={start}
          look="Light"
          gestures="flat"
          onMove={() => {
            setPicked(true);
            lift();
          }}
          onSettled={region => {
            const isMoved = !selectedPlace || metres(region, start) > SAME_METRES;
            setPicked(isMoved);
            if (isMoved) {
              drop(region);
            }
          }}
        />
        <CenterPin isLifted={isPicked && pin.status === 'moving'} />
      </View>
      <MapTopBar />
      <Panel
        pin={isPicked ? pin : null}
        address={selectedPlace ? addressOf(selectedPlace) : ''}
        onSearch={() => onNavigation(EditorStep.search)}
        onContinue={confirmSelection}
      />
    </View>
  );
}

type PanelProps = {
  /** Null while the place that was handed on still stands. */
  pin: PinAddress | null;
  address: string;
  onSearch: () => void;
  onContinue: () => void;
};

/** Its height never changes, or the map would move. */
function Panel({pin, address, onSearch, onContinue}: PanelProps) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const isAsking = pin?.status === 'moving' || pin?.status === 'asking';
  const [title, below] = pin ? [pin.addressString, pin.subAddress] : [address, ''];
  return (
    <View style={[styles.panel, {paddingBottom: Math.max(bottom, hp(16))}]}>
      <View style={styles.place}>
        {isAsking ? (
          <View
            accessible
            accessibilityLabel={text('loading', 'Loading')}
            style={[styles.texts, styles.bones]}>
            <Bone width="72%" height={14} />
            <Bone width="48%" height={12} />
          </View>
        ) : (
          <View style={styles.texts}>
            <CustomText type="P1_MEDIUM" line={below ? 1 : 2} color={colors.TextSelected}>
              {title || text('pinned_place', 'Place on the map')}
            </CustomText>
            {below ? (
              <CustomText type="P3" line={1} color={colors.TextUnselected}>
                {below}
              </CustomText>
            ) : null}
          </View>
        )}
        <ButtonV2 size="xs" variant="secondary" icon="ri-search-line" onPress={onSearch}>
          {text('Access_search', 'search')}
        </ButtonV2>
      </View>
      <ButtonV2 size="medium" disabled={pin ? !pin.enableButton : false} onPress={onContinue}>
        {text('ContinueButton', 'Continue')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.white},
  // Reaches under the round corners of the panel.
  map: {flex: 1, marginBottom: -28, backgroundColor: colors.background},
  panel: {
    gap: hp(16),
    paddingTop: hp(20),
    paddingHorizontal: wp(16),
    borderTopStartRadius: normalize(28),
    borderTopEndRadius: normalize(28),
    backgroundColor: colors.white,
    ...shadows.footer,
  },
  place: {flexDirection: 'row', alignItems: 'center', gap: wp(12), height: hp(48)},
  texts: {flex: 1, gap: 2},
  bones: {gap: 10},
});
