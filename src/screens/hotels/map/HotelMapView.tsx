import {type RouteProp, useIsFocused, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Carousel, type CarouselRef} from '@/components/Carousel';
import {MapTopBar} from '@/components/map/MapTopBar';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {emitAppEvent} from '@/device/appEvents';
import {haptic} from '@/device/haptics';
import {AppMap, type MapCamera} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {point} from '@/records/common';
import type {Hotel} from '@/records/hotel';
import {stayText} from '@/screens/hotels/search/stayDays';
import {useOpenHotel} from '@/screens/hotels/shared/useOpenHotel';
import {useAppSelector} from '@/store/hooks';
import {hotelIdOf, selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

import {CustomMarker} from './CustomMarker';
import {GroupMarker} from './GroupMarker';
import {groupPins} from './groupPins';
import {MapViewHotelItem} from './MapViewHotelItem';
import {useMapHotels} from './useMapHotels';
import {usePinLabel} from './usePinLabel';

/** Where the map begins for a destination that tells no place on the earth. */
const TOWN = {latitude: 25.2854, longitude: 51.531};
const SPAN = {latitudeDelta: 0.0922 / 6, longitudeDelta: 0.0421 / 6};
const WAIT_MS = 500;
const MOVE_MS = 500;
/** Degrees across the map. Hotels that still cover one another there share a house. */
const NEAREST = 0.004;
const CLEAR = {top: hp(140), bottom: hp(120), sides: wp(72)};

/** Hotels by their prices on a map, with the chosen one's card below. */
export default function HotelMapView() {
  const {params} = useRoute<RouteProp<CommonParams, 'HotelMapView'>>();
  const isSingle = params?.selectedHotel !== undefined;
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const booking = useAppSelector(selectHotelBooking);
  const openHotel = useOpenHotel();
  const labelOf = usePinLabel();
  const {hotels, load} = useMapHotels(isSingle);
  const camera = useRef<MapCamera>(null);
  const cards = useRef<CarouselRef>(null);
  const [selectedHotelID, setSelectedHotelID] = useState('');
  const selected = hotels.findIndex(hotel => hotelIdOf(hotel) === selectedHotelID);
  /** How many degrees the map shows from side to side. */
  const [across, setAcross] = useState(SPAN.longitudeDelta);
  const pins = hotels.map(hotel => {
    const {lat: latitude = 0, lng: longitude = 0} = hotel;
    return {id: hotelIdOf(hotel), label: labelOf(hotel), latitude, longitude, hotel};
  });
  const groups = groupPins(pins, SCREEN_WIDTH / across, selectedHotelID);

  const {lat, long} = booking.selectedSuggestion;
  const region = {...(point.read({latitude: lat, longitude: long}) ?? TOWN), ...SPAN};
  const [first] = hotels;
  const firstId = first && hotelIdOf(first);
  const fitMarkers = useEffectEvent(() => {
    if (first) {
      camera.current?.moveTo(
        {latitude: first.lat ?? 0, longitude: first.lng ?? 0, ...SPAN},
        MOVE_MS,
      );
      if (isSingle) {
        setSelectedHotelID(hotelIdOf(first));
      }
    }
  });
  useEffect(() => {
    const timer = setTimeout(() => firstId && fitMarkers(), WAIT_MS);
    return () => clearTimeout(timer);
  }, [firstId]);

  // The button of customer care would lie on the card.
  const isFocused = useIsFocused();
  const isCovered = isFocused && selected >= 0;
  useEffect(() => {
    emitAppEvent('hotelFloatingChatVisible', !isCovered);
    return () => emitAppEvent('hotelFloatingChatVisible', true);
  }, [isCovered]);

  const select = (index: number) => {
    const hotel = hotels[index];
    if (hotel && index !== selected) {
      setSelectedHotelID(hotelIdOf(hotel));
      camera.current?.moveTo({latitude: hotel.lat ?? 0, longitude: hotel.lng ?? 0}, MOVE_MS);
    }
  };
  const handleMarkerPress = (hotel: Hotel) => {
    haptic('impactLight');
    const index = hotels.indexOf(hotel);
    select(index);
    cards.current?.scrollToIndex({index, animated: false});
  };
  const openGroup = (group: typeof pins) => {
    haptic('impactLight');
    if (across > NEAREST) {
      camera.current?.fit(group, CLEAR, MOVE_MS);
    } else if (group[0]) {
      select(hotels.indexOf(group[0].hotel));
    }
  };
  const turnTo = (index: number) => cards.current?.scrollToIndex({index});

  return (
    <View style={styles.page}>
      <AppMap
        camera={camera}
        region={region}
        look="Light"
        gestures="flat"
        onSettled={({longitudeDelta}) => setAcross(longitudeDelta)}>
        {groups.map(group => {
          const [{id, label, hotel}] = group;
          // The chosen hotel stands before those that it covers.
          return group.length === 1 || id === selectedHotelID ? (
            <CustomMarker
              key={id}
              hotel={hotel}
              label={label}
              isSelected={id === selectedHotelID}
              handleMarkerPress={handleMarkerPress}
            />
          ) : (
            <GroupMarker
              key={`group ${id}`}
              point={group[0]}
              count={group.length}
              onPress={() => openGroup(group)}
            />
          );
        })}
      </AppMap>
      <MapTopBar
        title={(isSingle ? first?.name : booking.selectedSuggestion.title) ?? ''}
        subtitle={isSingle ? first?.address : stayText(booking)}>
        {!isSingle && load.status === 'loading' && (
          <View style={[styles.waiting, shadows.floating]}>
            <ActivityIndicator color={colors.primary} />
          </View>
        )}
        {load.status === 'failed' && (
          <ButtonV2 size="small" onPress={load.retry} style={styles.retry}>
            {text('retry', 'Try again')}
          </ButtonV2>
        )}
      </MapTopBar>
      {selected >= 0 && (
        <View style={[styles.cards, {bottom: Math.max(bottom, hp(16))}]}>
          <Carousel
            ref={cards}
            data={hotels}
            initialIndex={selected}
            inset={wp(16)}
            gap={wp(8)}
            onIndexChange={select}
            renderItem={({item, index}) => (
              <MapViewHotelItem
                item={item}
                index={index}
                end={hotels.length - 1}
                swipeNeeded={!isSingle}
                onPress={hotel => void openHotel(hotel)}
                onClosePopup={() => setSelectedHotelID('')}
                onPrevious={() => turnTo(index - 1)}
                onNext={() => turnTo(index + 1)}
              />
            )}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  waiting: {
    alignSelf: 'center',
    padding: wp(6),
    borderRadius: wp(20),
    backgroundColor: colors.white,
  },
  retry: {alignSelf: 'center'},
  cards: {position: 'absolute', start: 0, end: 0},
});
