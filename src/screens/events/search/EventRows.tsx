import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {PageList} from '@/components/PageBody';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import type {EventCard as EventItem} from '@/records/event';
import {EVENT_ROW_HEIGHT, EventCard} from '@/screens/events/pieces/EventCard';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {
  events: EventItem[];
  /** The count and what it belongs to. */
  header?: React.ReactElement | null;
  empty?: React.ReactElement | null;
};

/** Events below one another, each on its card. */
export function EventRows({events, header, empty}: Props) {
  const go = useGo();
  return (
    <PageList
      data={events}
      keyExtractor={({event_slug}) => event_slug}
      estimatedItemSize={EVENT_ROW_HEIGHT + wp(24)}
      renderItem={({item}) => (
        <View style={styles.card}>
          <EventCard
            event={item}
            variant="horizontal"
            onPress={() => go('Events', 'EventDetails', {event_slug: item.event_slug})}
          />
        </View>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
    />
  );
}

/** Where the rows will stand. */
export const EventSearchListSkeleton = ({rowCount = 6}: {rowCount?: number}) => (
  <View style={styles.bones}>
    {Array.from({length: rowCount}, (_, index) => (
      <View key={index} style={[styles.card, styles.bone]}>
        <Bone width={EVENT_ROW_HEIGHT} height={EVENT_ROW_HEIGHT} radius={normalize(20)} />
        <View style={styles.lines}>
          <Bone width="38%" height={hp(12)} />
          <Bone width="96%" height={hp(14)} />
          <Bone width="72%" height={hp(14)} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {padding: wp(12), borderRadius: normalize(24), backgroundColor: colors.white},
  bones: {gap: hp(12), padding: wp(16)},
  bone: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  lines: {flex: 1, gap: hp(8)},
});
