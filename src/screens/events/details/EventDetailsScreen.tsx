import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Header} from '@/components/headers/Header';
import {Page} from '@/components/Page';
import {RichText} from '@/components/richText/RichText';
import {colors} from '@/constants/palette';
import {share} from '@/device/links';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {EventsParams} from '@/navigation/verticalParams';
import type {EventDetails} from '@/records/event';
import {EventExploreSkeleton} from '@/screens/events/pieces/EventExploreSkeleton';
import {isPhysical} from '@/screens/events/pieces/eventType';
import {BANNER_HEIGHT, Headerbanner} from '@/screens/events/pieces/Headerbanner';
import {useEventHeart} from '@/screens/events/pieces/useEventHeart';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getEventDetailsAction} from '@/store/events/eventRequests';
import {selectEventState} from '@/store/events/eventSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {AmenitiesSection} from './AmenitiesSection';
import {CollapsibleSection} from './CollapsibleSection';
import {DateTimeSelector} from './DateTimeSelector';
import {MapSection} from './MapSection';
import {ReviewsSection} from './ReviewsSection';
import {SimilarEventsSection} from './SimilarEventsSection';

/** One event: pictures, days and sessions, the place, what others say, and what is like it. */
export default function EventDetailsScreen() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {key: visit, params} = useRoute<RouteProp<EventsParams, 'EventDetails'>>();
  const slug = params?.event_slug ?? '';
  // Whoever has signed in meanwhile may have set the heart long ago.
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const {selectedEvent: held, chosenDay} = useAppSelector(selectEventState);
  const isHeld = held?.event_slug === slug && held.visit === visit;
  const date_id = isHeld ? chosenDay : undefined;
  const load = useLoad(
    signal =>
      dispatch(getEventDetailsAction({event_slug: slug, date_id, visit}, {signal})).unwrap(),
    [slug, isLogin],
  );
  const event = isHeld ? held : load.reply;
  // The store holds one event. Another one may have been opened over this page.
  const isSeen = useIsSeen();
  const isForgotten = isSeen && load.status === 'ready' && !isHeld;
  const remember = useEffectEvent(load.retry);
  useEffect(() => {
    if (isForgotten) {
      remember();
    }
  }, [isForgotten]);
  if (event) {
    // A new event begins at the top, with its own pictures and days.
    return <EventPage key={slug} event={event} slug={slug} />;
  }
  const title = text('event_title', 'Event');
  return load.status === 'loading' ? (
    <EventExploreSkeleton title={title} />
  ) : (
    <Page title={title} load={load}>
      {null}
    </Page>
  );
}

type Props = {event: EventDetails; slug: string};

function EventPage({event, slug}: Props) {
  const text = useText();
  const toggle = useEventHeart('Event Details');
  const [isPastBanner, setPastBanner] = useState(false);
  const {header, title, is_favourite: isFavourite} = event;
  const {id} = header;

  function shareEvent() {
    const {share_message: message = title} = event;
    void share(message, title).catch(() => undefined);
    AnalyticService.recordEvent('ticket_event_share_clicked', null, {
      'Screen Name': 'Event Details',
      ticket_event_name: title,
      ticket_event_share_message: message,
    });
  }
  return (
    <View style={styles.page}>
      <ScrollView
        scrollEventThrottle={32}
        showsVerticalScrollIndicator={false}
        onScroll={({nativeEvent}) =>
          setPastBanner(nativeEvent.contentOffset.y > BANNER_HEIGHT - hp(110))
        }>
        <Headerbanner media={event.media} tags={event.tags} />
        <View style={styles.sheet}>
          <CustomText type="H2" accessibilityRole="header" color={colors.TextSelected}>
            {title}
          </CustomText>
          {event.description ? (
            <Card title={text('event_about', 'About')}>
              <RichText html={event.description} />
            </Card>
          ) : null}
          {isPhysical(header.ticket_type) && (
            <Card>
              <CustomText type="P2_BOLD">
                {text(
                  'event_physical_delivery_notice',
                  'Ticket of this event would be delivered physically',
                )}
              </CustomText>
            </Card>
          )}
          <DateTimeSelector event={event} event_slug={slug} />
          <AmenitiesSection amenities={event.amenities} />
          {event.sections.map(section => (
            <CollapsibleSection key={section.title} title={section.title}>
              <RichText html={section.content} />
            </CollapsibleSection>
          ))}
          {event.location && <MapSection location={event.location} title={title} />}
          {event.reviews && <ReviewsSection reviews={event.reviews} />}
          <SimilarEventsSection events={event.similar_events} />
        </View>
      </ScrollView>
      <Header titleName={title} isSolid={isPastBanner}>
        <CircleButtonV2
          iconName="upload-line"
          accessibilityLabel={text('event_share', 'Share')}
          onPress={shareEvent}
        />
        {id !== undefined && (
          <CircleButtonV2
            iconName={isFavourite ? 'heart-fill' : 'heart-line'}
            iconColor={isFavourite ? colors.favourite : undefined}
            accessibilityLabel={
              isFavourite
                ? text('event_heart_off', 'Remove from favourites')
                : text('event_heart_on', 'Add to favourites')
            }
            onPress={() => toggle({id, name: title, isFavourite})}
          />
        )}
      </Header>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  sheet: {
    gap: hp(12),
    marginTop: -hp(24),
    padding: wp(16),
    paddingBottom: hp(40),
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: colors.background,
  },
});
