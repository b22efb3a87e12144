import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {SearchInput} from '@/components/form/SearchInput';
import {LoadFailure} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {colors} from '@/constants/palette';
import {resetTo} from '@/hooks/moves';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {useSettled} from '@/hooks/useTyping';
import {formatDateTime} from '@/i18n/dates';
import {readDay} from '@/i18n/days';
import {countOf} from '@/i18n/timeUnits';
import type {EventsParams} from '@/navigation/verticalParams';
import {OwnMark} from '@/screens/events/pieces/OwnMark';
import {
  selectEventDateFilterState,
  selectEventFilterCachedResponse,
} from '@/store/events/eventDateFilterSlice';
import {buildEventFilterRequestId} from '@/store/events/eventFilterRequest';
import {getDateRangeEventSectionsAction} from '@/store/events/eventRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {DateCalender} from './DateCalender';
import {EventRows, EventSearchListSkeleton} from './EventRows';
import {isDateFilterChip, isMovaroFilterChip, normalizeFilterIds} from './filterChips';

const DAY = 'ddd D MMM';

/** "Fri 5 Sep – Sun 7 Sep"; one day stands alone. */
function formatDateLabel(start?: string, end?: string): string {
  const [first, last] = [readDay(start), readDay(end)];
  if (!first || !last) {
    return '';
  }
  const from = formatDateTime(first, DAY);
  return first === last ? from : `${from} – ${formatDateTime(last, DAY)}`;
}

/** Events of one kind, narrowed down by words, chips and days. */
export default function EventFilter() {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const {params = {}} = useRoute<RouteProp<EventsParams, 'EventFilter'>>();
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  /** The chip that opened the calendar: it is chosen with the days. */
  const [dateChip, setDateChip] = useState<string>();
  const {filters, categoryNames} = useAppSelector(selectEventDateFilterState);
  const [category = ''] = normalizeFilterIds(params.category_id);
  const chosen = normalizeFilterIds(params.filter_id);
  /** Chips that narrow by what an event is about stand in a row of their own. */
  const subjects = filters.filter(({is_category}) => is_category);
  const {filter_start_date, filter_end_date} = params;
  // A field that is typed into keeps its words at once, whatever the answer.
  const search = params.search ?? '';

  const wishes = {
    search: useSettled(search.trim()),
    category_id: category ? [category] : [],
    filter_id: chosen,
    filter_start_date,
    filter_end_date,
  };
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const load = useLoad(
    signal => dispatch(getDateRangeEventSectionsAction(wishes, {signal})).unwrap(),
    // With the hearts of whoever has signed in meanwhile.
    [wishes, isLogin],
  );
  const answer = useAppSelector(state => selectEventFilterCachedResponse(state, wishes));
  const change = (changed: Partial<EventsParams['EventFilter']>) =>
    navigation.setParams(changed as never);
  const label = formatDateLabel(filter_start_date, filter_end_date) || params.date_label || '';

  const toggle = (id: string) =>
    change({
      filter_id: chosen.includes(id) ? chosen.filter(one => one !== id) : [...chosen, id],
    });
  function openCalendar(chip?: string) {
    setDateChip(chip);
    setCalendarOpen(true);
  }
  const dropDays = () =>
    change({
      filter_start_date: '',
      filter_end_date: '',
      date_label: '',
      filter_id: chosen.filter(id => !filters.some(one => one.id === id && isDateFilterChip(one))),
    });

  return (
    <Page
      title={categoryNames.find(({id}) => id === category)?.name || text('event_all', 'All events')}
      action={
        <CircleButtonV2
          variant="secondary"
          iconName="calendar-line"
          accessibilityLabel={text('event_choose_days', 'Choose days')}
          onPress={() => openCalendar()}
        />
      }
      underBar={
        <View style={styles.head}>
          <SearchInput
            canClear
            value={search}
            placeholder={text('search_events', 'Search events...')}
            onChangeText={words => change({search: words})}
          />
          <ChipRow isInCard>
            {filters
              .filter(({is_filter}) => is_filter)
              .map(chip =>
                isDateFilterChip(chip) ? (
                  <FilterChip
                    key={chip.id}
                    label={label || chip.label || chip.name || ''}
                    isSelected={label !== ''}
                    prefixIcon="calendar-line"
                    suffixIcon={label ? undefined : 'arrow-down-s-line'}
                    onPress={() => openCalendar(chip.id)}
                    onClear={label ? dropDays : undefined}
                  />
                ) : (
                  <FilterChip
                    key={chip.id}
                    accessibilityRole="checkbox"
                    label={chip.label || chip.name || ''}
                    isSelected={chosen.includes(chip.id)}
                    prefixIcon={
                      isMovaroFilterChip(chip) ? (
                        <OwnMark
                          size={wp(16)}
                          color={chosen.includes(chip.id) ? colors.white : colors.primary}
                        />
                      ) : undefined
                    }
                    onPress={() => toggle(chip.id)}
                  />
                ),
              )}
          </ChipRow>
          {subjects.length > 0 && (
            <ChipRow isInCard>
              {subjects.map(({id, label: title, name}) => (
                <FilterChip
                  key={id}
                  accessibilityRole="checkbox"
                  label={title || name || ''}
                  isSelected={chosen.includes(id)}
                  onPress={() => toggle(id)}
                />
              ))}
            </ChipRow>
          )}
          <ChipRow isInCard>
            {categoryNames.map(({id, name, label: title}) => (
              <FilterChip
                key={id}
                isQuiet
                accessibilityRole="radio"
                label={name || title || ''}
                isSelected={id === category}
                onPress={() => change({category_id: id === category ? [] : [id]})}
              />
            ))}
          </ChipRow>
        </View>
      }>
      {answer ? (
        <EventRows
          // Known events show at once, and begin with the first of them.
          key={buildEventFilterRequestId(wishes)}
          events={answer.events}
          header={
            answer.events.length > 0 ? (
              <View style={styles.count}>
                <CustomText type="P2">{countOf(answer.events.length, 'event', text)}</CustomText>
                <CustomText type="P2" color={colors.TextUnselected}>
                  {/* A chip such as "This weekend" means days that only the back end knows. */}
                  {formatDateLabel(answer.startDate, answer.endDate) || label}
                </CustomText>
              </View>
            ) : null
          }
          empty={
            <NothingHere
              icon="search-line"
              title={text('no_items_found', 'No items found')}
              message={text(
                'empty_search_list_description',
                'We can’t find any results for your term please try another keyword',
              )}
              action={{
                label: text('back_to_search', 'Back to Search'),
                onPress: () => resetTo({name: 'BottomEvent', params: {screen: 'EventExplore'}}),
              }}
            />
          }
        />
      ) : load.status === 'failed' ? (
        <LoadFailure message={load.failure} onRetry={load.retry} />
      ) : (
        <EventSearchListSkeleton />
      )}
      <DateCalender
        key={`${filter_start_date} ${filter_end_date}`}
        isOpen={isCalendarOpen}
        start={filter_start_date}
        end={filter_end_date}
        onClose={() => setCalendarOpen(false)}
        onSelect={range => {
          setCalendarOpen(false);
          const isNew = dateChip !== undefined && !chosen.includes(dateChip);
          change({...range, filter_id: isNew ? [...chosen, dateChip] : chosen});
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  head: {gap: hp(10), paddingBottom: hp(12), paddingHorizontal: wp(16)},
  count: {flexDirection: 'row', justifyContent: 'space-between', paddingBottom: hp(12)},
});
