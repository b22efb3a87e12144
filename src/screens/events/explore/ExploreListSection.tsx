import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {colors} from '@/constants/palette';
import type {EventCard as EventItem, EventCategory, EventSection} from '@/records/event';
import {EVENT_COLUMN, EVENT_ROW_HEIGHT, EventCard} from '@/screens/events/pieces/EventCard';
import {isEvent} from '@/store/events/eventSlice';
import {hp, normalize, wp} from '@/utils/sizing';

import {CategoryChips} from './CategoryChips';

type Props = {
  section: EventSection;
  /** Under the last section of single events, while there are more. */
  loadMore?: {label: string; isLoading: boolean; onPress: () => void};
  onEventPress: (event: EventItem) => void;
  onCategorySelect: (category: EventCategory) => void;
};

const isCategory = (item: EventSection['items'][number]): item is EventCategory =>
  !isEvent(item) && 'id' in item;

const PAIR_WIDTH = wp(300);

/** In columns of two, so that a rail shows twice as many. */
const inPairs = (events: EventItem[]) =>
  events.flatMap((event, index) => (index % 2 === 0 ? [events.slice(index, index + 2)] : []));

/** One section of the explore page. An unknown kind draws nothing. */
export function ExploreListSection({section, loadMore, onEventPress, onCategorySelect}: Props) {
  const {items_type: kind, title, items} = section;
  const events = items.filter(isEvent);
  const card = (event: EventItem, variant: 'horizontal' | 'vertical') => (
    <EventCard
      key={event.event_slug}
      event={event}
      variant={variant}
      imagePriority="low"
      onPress={() => onEventPress(event)}
    />
  );
  const heading = title ? (
    <CustomText type="H4" accessibilityRole="header" color={colors.TextSelected}>
      {title}
    </CustomText>
  ) : null;

  if (kind.includes('horizontal_2')) {
    return (
      <View style={styles.section}>
        {heading}
        <List
          horizontal
          data={inPairs(events)}
          keyExtractor={(_, column) => `events-row-${column}`}
          estimatedItemSize={PAIR_WIDTH}
          gap={wp(12)}
          style={styles.rail}
          contentContainerStyle={styles.cards}
          renderItem={({item: pair}) => (
            <View style={styles.pair}>{pair.map(event => card(event, 'horizontal'))}</View>
          )}
        />
      </View>
    );
  }
  if (kind.includes('horizontal')) {
    return (
      <View style={styles.section}>
        {heading}
        <List
          horizontal
          data={events}
          keyExtractor={({event_slug}) => event_slug}
          estimatedItemSize={EVENT_COLUMN}
          gap={wp(12)}
          style={styles.rail}
          contentContainerStyle={styles.cards}
          renderItem={({item}) => card(item, 'vertical')}
        />
      </View>
    );
  }
  if (kind.includes('default_events')) {
    return (
      <View style={styles.section}>
        {heading}
        <View style={styles.rows}>{events.map(event => card(event, 'horizontal'))}</View>
        {loadMore && (
          <ButtonV2
            variant="secondary"
            size="medium"
            isLoading={loadMore.isLoading}
            onPress={loadMore.onPress}>
            {loadMore.label}
          </ButtonV2>
        )}
      </View>
    );
  }
  return kind === 'categories' ? (
    <View style={styles.section}>
      {heading}
      <CategoryChips data={items.filter(isCategory)} onSelect={onCategorySelect} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  section: {gap: hp(12)},
  rail: {marginHorizontal: -wp(16)},
  cards: {paddingHorizontal: wp(16)},
  pair: {width: PAIR_WIDTH, minHeight: EVENT_ROW_HEIGHT * 2, gap: hp(12)},
  rows: {
    gap: hp(16),
    padding: wp(12),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
});
