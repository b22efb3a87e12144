import {Fragment, useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomTextInput, type TextField} from '@/components/CustomTextInput';
import {useFocusWhenShown} from '@/components/form/fieldFocus';
import PersonPinIcon from '@/components/icons/PersonPinIcon';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {PlaceSuggestion} from '@/device/places';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {fetchPlaceDetails, GooglePlaces, queryOf} from '@/screens/rideBooking/search/GooglePlaces';
import {createAnswers} from '@/utils/latest';
import {hp, wp} from '@/utils/sizing';

import {EditorStep} from './editorSteps';
import {PlaceLine, PlaceRow} from './PlaceRow';
import type {WorkingPlace} from './workingPlace';

const TYPING_PAUSE_MS = 500;

type Props = {
  onAddressSelection: (place: WorkingPlace) => void;
  onNavigation: (step: EditorStep) => void;
};

/** Looks for the place by its name, or leaves it to the map. */
export function GoSearchAddress({onAddressSelection, onNavigation}: Props) {
  const text = useText();
  const notice = useNotice();
  const [query, setQuery] = useState('');
  const places = useSuggestions(query);
  const field = useRef<TextField>(null);
  useFocusWhenShown(field);
  const [choices] = useState(createAnswers);
  useEffect(() => choices.cancel, [choices]);

  const choose = async ({place_id, description}: PlaceSuggestion) => {
    haptic('impactLight');
    const isLatest = choices.begin();
    const currentLocation = await fetchPlaceDetails(place_id);
    if (!isLatest()) {
      return;
    }
    if (!currentLocation) {
      notice(text('something_went_wrong', 'Something went wrong.'), {title: ''});
      return;
    }
    onAddressSelection({currentLocation, addressString: '', description});
    onNavigation(EditorStep.map);
  };
  return (
    <Page
      title={text('add_shortcut', 'Add Shortcut')}
      underBar={
        <View style={styles.search}>
          <PersonPinIcon color={colors.TextSelected} width={wp(20)} height={wp(20)} />
          <CustomTextInput
            ref={field}
            autoCorrect={false}
            type="P1"
            color={colors.TextSelected}
            value={query}
            onChangeText={next => {
              // Whoever types on has not meant the place that is being looked up.
              choices.cancel();
              setQuery(next);
            }}
            placeholder={text('Choose_Location', 'Choose Location')}
            accessibilityLabel={text('Choose_Location', 'Choose Location')}
            style={styles.field}
          />
        </View>
      }>
      <PageScroll>
        <Card style={styles.card}>
          {places.map(place => (
            <Fragment key={place.place_id}>
              <PlaceRow
                icon={PersonPinIcon}
                title={place.description}
                lines={[3, 0]}
                onPress={() => void choose(place)}
              />
              <PlaceLine />
            </Fragment>
          ))}
          <PlaceRow
            icon={PersonPinIcon}
            title={text('set_location_on_map', 'Set location on the map')}
            onPress={() => {
              haptic('impactLight');
              onNavigation(EditorStep.map);
            }}
          />
        </Card>
      </PageScroll>
    </Page>
  );
}

/** Places for what has been typed, once the typing pauses. */
function useSuggestions(query: string): PlaceSuggestion[] {
  const [places, setPlaces] = useState<PlaceSuggestion[]>([]);
  const [answers] = useState(createAnswers);
  const wanted = queryOf(query);
  useEffect(() => {
    if (wanted === '') {
      return undefined;
    }
    const isLatest = answers.begin();
    const timer = setTimeout(() => {
      void GooglePlaces.fetchPlaces(wanted).then(found => isLatest() && setPlaces(found ?? []));
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      answers.cancel();
    };
  }, [answers, wanted]);
  return wanted === '' ? [] : places;
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    marginHorizontal: wp(16),
    marginBottom: hp(12),
    paddingHorizontal: wp(16),
    borderRadius: wp(24),
    backgroundColor: colors.background,
  },
  field: {flex: 1, height: wp(48)},
  card: {gap: 0, paddingVertical: 6},
});
