import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {Picture} from '@/components/Picture';
import {RetryRow} from '@/components/RetryRow';
import {colors} from '@/constants/palette';
import {resetTo} from '@/hooks/moves';
import {useGo} from '@/hooks/useGo';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {countOf} from '@/i18n/timeUnits';
import type {EventOrder} from '@/records/event';
import type {Id} from '@/records/shape';
import {selectEventCartState} from '@/store/events/eventCartSlice';
import {ticketBookingsAction} from '@/store/events/eventRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

type Kind = 'active' | 'past' | 'cancelled';
type Group = {title: string; kind: Kind; items: EventOrder[]};

const NONE = {title: '', items: []};

/** So many bookings are drawn at first, and as many more at the end of the list. */
const STEP = 15;

/** The groups that have something within the first so many bookings. */
function visibleGroups(groups: Group[], count: number): Group[] {
  let remaining = count;
  return groups.flatMap(({items, ...group}) => {
    const shown = items.slice(0, Math.max(0, remaining));
    remaining -= items.length;
    return shown.length > 0 ? [{...group, items: shown}] : [];
  });
}

/** What the customer has booked. */
export default function EventTickets() {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const list = useAppSelector(state => selectEventCartState(state).ticketsList);
  // As a tab it stays open, and what is bought meanwhile must be there on the way back.
  const isSeen = useIsSeen();
  const load = useLoad(
    async signal => isSeen && dispatch(ticketBookingsAction(undefined, {signal})).unwrap(),
    isSeen,
  );
  const [count, setCount] = useState(STEP);
  const groups: Group[] = list
    ? [
        {...NONE, ...list.active_events, kind: 'active'},
        {...NONE, ...list.past_events, kind: 'past'},
        {...NONE, ...list.canceled_events, kind: 'cancelled'},
      ]
    : [];
  const total = groups.reduce((sum, {items}) => sum + items.length, 0);
  return (
    <Page title={text('my_tickets', 'My Tickets')} load={list ? undefined : load}>
      <PageList
        data={visibleGroups(groups, count)}
        ListHeaderComponent={load.status === 'failed' ? <RetryRow {...load} /> : undefined}
        keyExtractor={({kind}) => kind}
        estimatedItemSize={hp(400)}
        recycle={false}
        onEndReachedThreshold={0.5}
        onEndReached={() => count < total && setCount(count + STEP)}
        renderItem={({item: {title, kind, items}}) => (
          <Card title={title}>
            {items.map((item, index) => (
              <TicketListCard
                key={item.order_id ?? index}
                item={item}
                type={kind}
                onPress={order_id => go('Events', 'EventBooking', {...item, order_id, type: kind})}
              />
            ))}
          </Card>
        )}
        ListEmptyComponent={
          <NothingHere
            icon="ticket-line"
            title={text('nothing_found', 'Nothing found')}
            message={text(
              'empty_booking_list_description',
              'Make your first purchase to see your tickets here',
            )}
            action={{
              label: text('back_to_explore', 'Back to Explore'),
              onPress: () => resetTo({name: 'Events', params: {screen: 'EventExplore'}}),
            }}
          />
        }
      />
    </Page>
  );
}

type CardProps = {
  item: EventOrder;
  type: Kind;
  onPress: (order_id: Id) => void;
};

function TicketListCard({item, type, onPress}: CardProps) {
  const text = useText();
  const {ticket_qty: count, order_id} = item;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={type === 'cancelled' || order_id === undefined}
      onPress={() => order_id !== undefined && onPress(order_id)}
      style={({pressed}) => [
        styles.row,
        pressed && styles.pressed,
        type === 'cancelled' && styles.cancelled,
      ]}>
      <Picture source={item.logo} style={styles.picture} />
      <View style={styles.texts}>
        {item.title ? (
          <CustomText type="P1_MEDIUM" line={2}>
            {item.title}
          </CustomText>
        ) : null}
        {item.slot_title ? (
          <CustomText type="P2_SB" line={1}>
            {item.slot_title}
          </CustomText>
        ) : null}
        {item.event_date_time ? <CustomText type="P2_SB">{item.event_date_time}</CustomText> : null}
        {count ? (
          <CustomText type="P3" color={colors.TextUnselected}>
            {item.ticket_qty_text || countOf(count, 'ticket', text)}
          </CustomText>
        ) : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  pressed: {opacity: 0.8},
  cancelled: {opacity: 0.5},
  picture: {
    width: wp(120),
    height: wp(120),
    borderRadius: 8,
    backgroundColor: colors.border,
  },
  texts: {flex: 1, justifyContent: 'center', gap: 2},
});
