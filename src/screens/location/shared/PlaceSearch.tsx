/*
 * Covers the map with a search field and a list of suggested places. What the customer types goes
 * into `usePlaceSearch`, whose status and places decide whether bones, rows or a hint appear. A
 * tap on a row turns its `place_id` into a point through `find`, and `onPlace` receives that
 * point. The lookup takes time, so `answers` drops a result that is no longer wanted.
 */
import {SearchField} from '@brevant/design-system';
import {type ComponentRef, useEffect, useRef, useState} from 'react';
import {Keyboard, StyleSheet} from 'react-native';
import Animated, {FadeIn, SlideInUp} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import BackArrowButton from '@/components/headers/BackArrowButton';
import {useBarTop} from '@/components/headers/barPlace';
import OutDoorIcon from '@/components/icons/OutDoorIcon';
import {List} from '@/components/List';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import type {PlaceSuggestion} from '@/device/places';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import type {Point} from '@/records/common';
import {IconRow, IconRowBones} from '@/screens/location/IconRow';
import {removeCountry} from '@/screens/location/shared/addressTexts';
import {createAnswers} from '@/utils/latest';
import {hp, wp} from '@/utils/sizing';

import {usePlaceSearch} from './usePlaceSearch';

/**
 * Shared by the slide of the bar and the timer that focuses the field, so the focus follows a
 * change of the animation.
 */
const OPENING_MS = 240;

type Props = {
  near: Point;
  /** Two letters: suggests only places there. */
  country?: string;
  onClose: () => void;
  onPlace: (place: Point) => void;
};

/** Covers the map while the customer looks for a place by its name. */
export function PlaceSearch({near, country, onClose, onPlace}: Props) {
  const text = useText();
  const notify = useNotice();
  const paddingTop = useBarTop();
  // `places` carry only texts and ids here; `find` has to be asked for the coordinates once one is
  // tapped.
  const {query, setQuery, status, places, find} = usePlaceSearch(near, country);
  const field = useRef<ComponentRef<typeof SearchField>>(null);
  useEffect(() => {
    // A field that still fades in takes no focus.
    const timer = setTimeout(() => field.current?.focus(), OPENING_MS);
    // A panel closed within those 240 ms must not focus a field afterwards.
    return () => clearTimeout(timer);
  }, []);
  useDismissal(true, onClose);
  // A place that comes after the panel has closed, or after another tap, must not move the map.
  const [answers] = useState(createAnswers);
  // Nothing happens on opening: `cancel` is handed to React as the cleanup and so runs when the
  // panel goes away.
  useEffect(() => answers.cancel, [answers]);

  // Reports through `onPlace` or a notice and never calls `onClose` itself, so whoever shows the
  // panel decides when it goes.
  const choose = async ({place_id}: PlaceSuggestion) => {
    haptic('impactLight');
    Keyboard.dismiss();
    // Taken before the wait, so that it stands for this tap: if the customer taps A and then B,
    // the answer for A is no longer wanted even if it arrives last.
    const isWanted = answers.begin();
    // A failed request becomes undefined and takes the same path as an answer without a place.
    const place = await find(place_id).catch(() => undefined);
    // Comes before both outcomes, so an outdated lookup shows no error notice either.
    if (!isWanted()) {
      return;
    }
    if (place) {
      onPlace(place);
    } else {
      notify(text('something_went_wrong', 'Something went wrong.'), {title: ''});
    }
  };
  return (
    <Animated.View entering={FadeIn.duration(160)} style={styles.panel}>
      <Animated.View entering={SlideInUp.duration(OPENING_MS)} style={[styles.bar, {paddingTop}]}>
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
        [1, 2, 3, 4].map(row => <IconRowBones key={row} />)
      ) : (
        <List
          data={places}
          keyExtractor={({place_id}) => place_id}
          renderItem={({item}) => <PlaceRow place={item} onChoose={place => void choose(place)} />}
          ListEmptyComponent={<Hint status={status} query={query} />}
        />
      )}
    </Animated.View>
  );
}

type RowProps = {place: PlaceSuggestion; onChoose: (place: PlaceSuggestion) => void};

function PlaceRow({place, onChoose}: RowProps) {
  // `secondary_text` can be missing or empty; the row then shows the whole description below the
  // title, also without its country.
  const {main_text, secondary_text} = place.structured_formatting;
  return (
    <IconRow
      icon={OutDoorIcon}
      title={main_text}
      below={readable(removeCountry(secondary_text || place.description))}
      onPress={() => onChoose(place)}
    />
  );
}

/**
 * Stands in the list while it has no rows. That is why "found" leads to the text that no place was
 * found: the search succeeded with nothing to show.
 */
function Hint({status, query}: {status: string; query: string}) {
  const text = useText();
  if (status === 'searching') {
    return null;
  }
  // Keyed by status, so a new status of the search needs its own entry here; without one the hint
  // has no words.
  const words = {
    idle: text('search_place_hint', 'A street, a landmark or a part of town'),
    found: `${text('no_place_found', 'We found no place called')} “${query.trim()}”`,
    failed: text('search_failed', 'We could not search. Check your connection and type again.'),
  }[status];
  return (
    <CustomText
      type="P2"
      line={3}
      textAlign="center"
      color={colors.TextUnselected}
      style={styles.hint}>
      {words}
    </CustomText>
  );
}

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
  hint: {marginTop: hp(40), marginHorizontal: wp(40)},
});
