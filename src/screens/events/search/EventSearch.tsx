import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {ChipPill} from '@/components/chips/ChipPill';
import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {CustomText} from '@/components/CustomText';
import type {TextField} from '@/components/CustomTextInput';
import {NothingHere} from '@/components/EmptyScreen';
import {useFocusWhenShown} from '@/components/form/fieldFocus';
import {SearchInput} from '@/components/form/SearchInput';
import {LoadFailure, Waiting} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {countOf} from '@/i18n/timeUnits';
import type {EventCategory} from '@/records/event';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getEventSectionsAction, searchEventsAction} from '@/store/events/eventRequests';
import {
  clearSearchResults,
  rememberSearch,
  selectEventSearchState,
  setSearchQuery,
} from '@/store/events/eventSearchSlice';
import {selectEventState} from '@/store/events/eventSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {DateCalender} from './DateCalender';
import {EventRows, EventSearchListSkeleton} from './EventRows';

const PAUSE_MS = 500;

/** Finds events while the customer types. */
export default function EventSearch() {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const {search, events, isLoading, error, recent} = useAppSelector(selectEventSearchState);
  const [typed, setTyped] = useState(search);
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const field = useRef<TextField>(null);
  useFocusWhenShown(field);
  const wanted = typed.trim();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  // Until the customer pauses, nobody has looked for these words yet.
  const isPending = isLoading || search.trim() !== wanted;

  const run = useEffectEvent(() => {
    dispatch(setSearchQuery(typed));
    void dispatch(searchEventsAction({search: typed}));
  });
  useEffect(() => {
    if (wanted === '') {
      dispatch(setSearchQuery(''));
      dispatch(clearSearchResults());
      return undefined;
    }
    const timer = setTimeout(run, PAUSE_MS);
    return () => clearTimeout(timer);
    // Whoever signs in meanwhile has hearts of their own.
  }, [wanted, isLogin, dispatch]);

  // What led to an event is worth keeping.
  const keep = useEffectEvent(() => {
    if (events.length > 0) {
      dispatch(rememberSearch(wanted));
    }
  });
  useEffect(() => () => keep(), []);

  const [attempt, setAttempt] = useState(0);
  function retry() {
    setAttempt(attempt + 1);
    void dispatch(searchEventsAction({search: typed}));
  }

  const heading = (
    <CustomText type="P2" color={colors.TextUnselected}>
      {isLoading ? text('searching', 'Searching...') : countOf(events.length, 'event', text)}
    </CustomText>
  );
  return (
    <Page
      title={text('event_search', 'Find events')}
      action={
        <CircleButtonV2
          variant="secondary"
          iconName="calendar-line"
          accessibilityLabel={text('event_by_date', 'By date')}
          onPress={() => setCalendarOpen(true)}
        />
      }
      underBar={
        <View style={styles.field}>
          <SearchInput
            ref={field}
            canClear
            value={typed}
            placeholder={text('search_events', 'Search events...')}
            onChangeText={setTyped}
          />
          <Categories
            onPress={({id}) => go('Events', 'EventFilter', {search: wanted, category_id: [id]})}
          />
        </View>
      }>
      {wanted === '' ? (
        <Recent
          searches={recent}
          onPress={chosen => {
            AnalyticService.recordEvent('event_search', null, {
              'Screen Name': 'Event Search',
              'Search Ite,': chosen,
            });
            setTyped(chosen);
            dispatch(setSearchQuery(chosen));
            void dispatch(searchEventsAction(chosen));
          }}
        />
      ) : isPending && events.length === 0 ? (
        <Waiting key={`${attempt} ${search}`} onRetry={retry}>
          <EventSearchListSkeleton />
        </Waiting>
      ) : error ? (
        <LoadFailure message={error} onRetry={retry} />
      ) : (
        <EventRows
          // The events of the search before stay in sight until others come, which begin at the top.
          key={search}
          events={events}
          header={<View style={styles.count}>{heading}</View>}
          empty={
            <NothingHere
              icon="search-line"
              title={text('no_events_found', 'No events found')}
              message={text(
                'event_other_words',
                'Try other words, or look through the categories.',
              )}
            />
          }
        />
      )}
      <DateCalender
        isOpen={isCalendarOpen}
        onClose={() => setCalendarOpen(false)}
        onSelect={range => {
          setCalendarOpen(false);
          go('Events', 'EventFilter', {search: wanted, ...range});
        }}
      />
    </Page>
  );
}

/** Those of the explore page. */
function Categories({onPress}: {onPress: (category: EventCategory) => void}) {
  const dispatch = useAppDispatch();
  const {sections} = useAppSelector(selectEventState);
  // Without the explore page before it, after a reload say, nobody has asked for them yet.
  useLoad(
    async signal =>
      sections.length === 0 && dispatch(getEventSectionsAction({}, {signal})).unwrap(),
  );
  const categories = (sections.find(({items_type}) => items_type === 'categories')?.items ??
    []) as EventCategory[];
  return (
    categories.length > 0 && (
      <ChipRow isInCard>
        {categories.map(category => (
          <FilterChip
            key={category.id}
            isQuiet
            label={category.label || category.name || ''}
            onPress={() => onPress(category)}
          />
        ))}
      </ChipRow>
    )
  );
}

function Recent({searches, onPress}: {searches: string[]; onPress: (search: string) => void}) {
  const text = useText();
  return searches.length > 0 ? (
    <View style={styles.recent}>
      <CustomText type="H4" accessibilityRole="header">
        {text('recent_searches', 'Recent searches')}
      </CustomText>
      <View style={styles.words}>
        {searches.map(search => (
          <ChipPill key={search} label={search} onPress={() => onPress(search)} />
        ))}
      </View>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  field: {gap: hp(12), paddingBottom: hp(12), paddingHorizontal: wp(16)},
  count: {paddingBottom: hp(12)},
  recent: {gap: hp(12), padding: wp(16)},
  words: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8)},
});
