import {SearchField} from '@brevant/design-system';
import {type ComponentRef, useEffect, useRef} from 'react';
import {FlatList, Keyboard, StyleSheet, TouchableOpacity, View} from 'react-native';
import Animated, {FadeIn, FadeOut, SlideInUp} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import BackArrowButton from '@/components/headers/BackArrowButton';
import {Icon} from '@/components/Icon';
import OutDoorIcon from '@/components/icons/OutDoorIcon';
import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import type {PlaceSuggestion} from '@/device/places';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import {readable, removeCountry} from '@/screens/location/shared/addressTexts';
import {hp, normalize, wp} from '@/utils/sizing';

import {usePlaceSearch} from './usePlaceSearch';

const OPENING_MS = 240;

type Props = {near: Point; onClose: () => void; onPlace: (place: Point) => void};

/** Covers the map while the customer looks for a place by its name. */
export function PlaceSearch({near, onClose, onPlace}: Props) {
  const text = useText();
  const {top} = useSafeAreaInsets();
  const {query, setQuery, status, places, find} = usePlaceSearch(near);
  const field = useRef<ComponentRef<typeof SearchField>>(null);
  useEffect(() => {
    // A field that still fades in takes no focus.
    const timer = setTimeout(() => field.current?.focus(), OPENING_MS);
    return () => clearTimeout(timer);
  }, []);
  useBackRequest(true, onClose);

  const choose = async ({place_id}: PlaceSuggestion) => {
    haptic('impactLight');
    Keyboard.dismiss();
    const place = await find(place_id).catch(() => undefined);
    if (place) {
      onPlace(place);
    }
  };
  return (
    <Animated.View
      entering={FadeIn.duration(160)}
      exiting={FadeOut.duration(160)}
      style={styles.panel}>
      <Animated.View
        entering={SlideInUp.duration(OPENING_MS)}
        style={[styles.bar, {paddingTop: Math.max(top, hp(12)) + hp(4)}]}>
        <BackArrowButton onPress={onClose} />
        <SearchField
          ref={field}
          arabic={isRTL()}
          value={query}
          onChangeText={setQuery}
          placeholder={text('search_place', 'Search for a street or place')}
          style={styles.field}
        />
      </Animated.View>
      {status === 'searching' && places.length === 0 ? (
        <Bones />
      ) : (
        <FlatList
          data={places}
          keyExtractor={({place_id}) => place_id}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          renderItem={({item}) => <PlaceRow place={item} onChoose={place => void choose(place)} />}
          ListEmptyComponent={<Hint status={status} query={query} />}
        />
      )}
    </Animated.View>
  );
}

type RowProps = {place: PlaceSuggestion; onChoose: (place: PlaceSuggestion) => void};

function PlaceRow({place, onChoose}: RowProps) {
  const {main_text, secondary_text} = place.structured_formatting;
  const below = readable(removeCountry(secondary_text || place.description));
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${main_text}, ${below}`}
      style={styles.row}
      onPress={() => onChoose(place)}>
      <View style={styles.icon}>
        <OutDoorIcon color="#6C7993" width={20} height={20} />
      </View>
      <View style={styles.texts}>
        <CustomText type="P1_MEDIUM" line={2} color={colors.TextSelected}>
          {main_text}
        </CustomText>
        {below ? (
          <CustomText type="P2" line={1} color={colors.TextUnselected}>
            {below}
          </CustomText>
        ) : null}
      </View>
      <Icon
        name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
        size={20}
        color={colors.graphic}
      />
    </TouchableOpacity>
  );
}

function Hint({status, query}: {status: string; query: string}) {
  const text = useText();
  if (status === 'searching') {
    return null;
  }
  const words = {
    idle: text('search_place_hint', 'A street, a landmark or a part of town'),
    found: `${text('no_place_found', 'We found no place called')} “${query.trim()}”`,
    failed: text('search_failed', 'We could not search. Check your connection and type again.'),
  }[status];
  return (
    <CustomText type="P2" textAlign="center" color={colors.TextUnselected} style={styles.hint}>
      {words}
    </CustomText>
  );
}

const Bones = () => (
  <View>
    {['54%', '38%', '62%', '46%'].map(width => (
      <View key={width} style={styles.row}>
        <Bone width={40} height={40} />
        <View style={styles.bones}>
          <Bone width={width as '54%'} height={14} />
          <Bone width="70%" height={10} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {position: 'absolute', inset: 0, backgroundColor: colors.white},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingHorizontal: wp(16),
    paddingBottom: hp(12),
  },
  field: {flex: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingVertical: hp(12),
    paddingHorizontal: wp(16),
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: normalize(20),
    backgroundColor: colors.background,
  },
  texts: {flex: 1, gap: 2},
  bones: {flex: 1, gap: 10},
  hint: {marginTop: hp(40), marginHorizontal: wp(40)},
});
