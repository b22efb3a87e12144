import {Sideways} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {EventCard as EventItem} from '@/records/event';
import {EventCard} from '@/screens/events/pieces/EventCard';
import {hp, wp} from '@/utils/sizing';

export function SimilarEventsSection({events = []}: {events?: EventItem[]}) {
  const text = useText();
  const go = useGo();
  return (
    events.length > 0 && (
      <View style={styles.section}>
        <CustomText type="H4" accessibilityRole="header">
          {text('similar_events', 'Similar events')}
        </CustomText>
        <Sideways style={styles.rail} contentContainerStyle={styles.cards}>
          {events.map(event => (
            <EventCard
              key={event.event_slug}
              event={event}
              variant="vertical"
              onPress={() =>
                go('Events', 'EventDetails', {event_slug: event.event_slug, scrollToTop: true})
              }
            />
          ))}
        </Sideways>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  section: {gap: hp(12)},
  rail: {marginHorizontal: -wp(16)},
  cards: {gap: 16, paddingHorizontal: wp(16)},
});
