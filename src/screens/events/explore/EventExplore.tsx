import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {Header} from '@/components/headers/Header';
import {PageTitle} from '@/components/headers/PageTitle';
import {List} from '@/components/List';
import {Page} from '@/components/Page';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {colors} from '@/constants/palette';
import {returnTo} from '@/hooks/moves';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {EventSection} from '@/records/event';
import {EventExploreSkeleton} from '@/screens/events/pieces/EventExploreSkeleton';
import {BANNER_HEIGHT, Headerbanner} from '@/screens/events/pieces/Headerbanner';
import AnalyticService from '@/services/analytics/AnalyticService';
import {EVENTS_A_PAGE, getEventSectionsAction} from '@/store/events/eventRequests';
import {isEvent, selectEventState} from '@/store/events/eventSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {ExploreListSection} from './ExploreListSection';
import {SearchBar} from './SearchBar';

/** So many events turn in the banner. */
const BANNERS = 5;

/** Every event of the town, by kinds and in rails. The first tab of the events. */
export default function EventExplore() {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const {sections, hasNextPage, end, loading} = useAppSelector(selectEventState);
  // A guest's answer knows no hearts, and a tap on one that is already set would take it away.
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const load = useLoad(signal => dispatch(getEventSectionsAction({}, {signal})).unwrap(), isLogin);
  const shown = sections.filter(({items_type}) => items_type !== 'sort');
  const title = text('events_title', 'Events');
  const {send} = useSend();
  const covered = useTabBarSpace();
  const [isPastBanner, setPastBanner] = useState(false);
  const lastOfEvents = shown.findLast(({items_type}) => items_type.includes('default_events'));

  const renderSection = (section: EventSection) => (
    <ExploreListSection
      section={section}
      onEventPress={({event_slug}) => go('Events', 'EventDetails', {event_slug})}
      onCategorySelect={({id}) => go('Events', 'EventFilter', {category_id: [id]})}
      loadMore={
        section === lastOfEvents && hasNextPage
          ? {
              label: text('event_load_more', 'Load more'),
              isLoading: loading,
              onPress: () =>
                void send({
                  request: () =>
                    dispatch(
                      getEventSectionsAction({start: end, end: end + EVENTS_A_PAGE}),
                    ).unwrap(),
                }),
            }
          : undefined
      }
    />
  );
  if (shown.length === 0 && load.status === 'loading') {
    return <EventExploreSkeleton title={title} />;
  }
  if (shown.length === 0) {
    return (
      <Page title={title} action={<OwnEvents />} load={load}>
        <NothingHere
          icon="calendar-line"
          title={text('event_none', 'No events at the moment')}
          action={{label: text('Home_for_menu', 'Home'), onPress: () => returnTo('Bottom', 'Home')}}
        />
      </Page>
    );
  }
  const banners = shown.flatMap(({items}) => items.filter(isEvent)).slice(0, BANNERS);
  return (
    <View style={styles.page}>
      <PageTitle title={title} />
      <List
        data={shown}
        keyExtractor={({id}, index) => String(id ?? index)}
        getItemType={({items_type}) => items_type}
        recycle={false}
        estimatedItemSize={hp(320)}
        gap={hp(20)}
        bounces={false}
        onScroll={offset => setPastBanner(offset > BANNER_HEIGHT - hp(110))}
        renderItem={({item}) => renderSection(item)}
        contentContainerStyle={{paddingHorizontal: wp(16), paddingBottom: covered + hp(24)}}
        ListHeaderComponent={
          <View style={styles.head}>
            <Headerbanner events={banners} />
            <View style={styles.search}>
              <SearchBar
                placeholder={text('search_events', 'Search events...')}
                onPress={() => go('Events', 'EventSearch')}
              />
            </View>
          </View>
        }
      />
      <Header titleName={title} isSolid={isPastBanner}>
        <OwnEvents />
      </Header>
    </View>
  );
}

/** Leads to the customer's favourites and tickets, and tells how many bookings lie ahead. */
function OwnEvents() {
  const text = useText();
  const go = useGo();
  const gate = useSignInGate();
  const count = useAppSelector(state => selectEventState(state).count_active_bookings);

  function onTicketPress() {
    if (gate()) {
      go('Events', 'EventTickets');
      AnalyticService.recordEvent('ticket_event_tickets_list_clicked', null, {
        'Screen Name': 'Event Explore',
      });
    }
  }
  return (
    <View style={styles.own}>
      <CircleButtonV2
        variant="secondary"
        iconName="heart-line"
        accessibilityLabel={text('favourites', 'Favourites')}
        onPress={() => gate() && go('Events', 'EventFavourites')}
      />
      <CircleButtonV2
        variant="secondary"
        iconName="ticket-line"
        accessibilityLabel={[text('my_tickets', 'My tickets'), count || ''].join(' ').trim()}
        onPress={onTicketPress}
      />
      {count > 0 && (
        <View pointerEvents="none" aria-hidden style={styles.badge}>
          <CustomText type="P4_BOLD" color={colors.white}>
            {count}
          </CustomText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  head: {marginHorizontal: -wp(16)},
  search: {
    marginTop: -hp(20),
    padding: wp(16),
    paddingBottom: hp(20),
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: colors.background,
  },
  own: {flexDirection: 'row', gap: wp(8)},
  badge: {
    position: 'absolute',
    top: -6,
    end: -6,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.primary,
  },
});
