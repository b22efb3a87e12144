import {Sideways} from '@brevant/design-system';
import {useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card, CARD_PADDING} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {colors} from '@/constants/palette';
import {openOutside} from '@/device/links';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {EventDay, EventDetails, EventSession} from '@/records/event';
import type {Id} from '@/records/shape';
import {isMatch} from '@/screens/events/pieces/eventType';
import AnalyticService from '@/services/analytics/AnalyticService';
import {defaultErrorText} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {getEventDetailsDateSlotsAction} from '@/store/events/eventRequests';
import {selectEventState} from '@/store/events/eventSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {openSession} from './openSession';
import {TimeSlotCard} from './TimeSlotCard';

type Props = {event: EventDetails; event_slug: string};

/** The days and sessions of an event. Every purchase of tickets begins here. */
export function DateTimeSelector({event, event_slug}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const gate = useSignInGate();
  const notice = useNotice();
  const isPresent = usePresence();
  const {openSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const [bought, setBought] = useState<Id | null>(null);
  // The newest press on a day. Until it is answered, the sessions of the day before are shown.
  const dayPress = useRef<unknown>(undefined);
  const [isDayComing, setDayComing] = useState(false);
  const {selectedEvent, AvailableDates} = useAppSelector(selectEventState);
  const {available_dates: days, slots} =
    (selectedEvent?.event_slug === event_slug && AvailableDates) || event;
  // Another day, or more sessions, fold the list again.
  const shape = `${days.items.find(({is_selected}) => is_selected)?.id} ${slots.items.length}`;
  const [unfolded, setUnfolded] = useState('');
  const isUnfolded = unfolded === shape;
  const {header} = event;
  const {external_event_data: outside, is_movaro_booking: isOurs} = header;
  const facts = {
    'Screen Name': 'Event Details',
    ticket_event_name: event_slug,
    ticket_event_type: isOurs ? 'movaro_booking' : 'external_booking',
  };

  function selectDay({id: date_id, display_text, date}: EventDay) {
    const asked = dispatch(getEventDetailsDateSlotsAction({event_slug, date_id}));
    dayPress.current = asked;
    setDayComing(true);
    void asked
      .unwrap()
      .catch((error: unknown) => {
        if (isPresent()) {
          openSnackbar({message: replyText(error, defaultErrorText()), variant: 'error'});
        }
      })
      .finally(() => dayPress.current === asked && setDayComing(false));
    AnalyticService.recordEvent('ticket_event_date_selected', null, {
      'Screen Name': 'Event Details',
      ticket_event_slug: event_slug,
      ticket_event_date_id: date_id,
      ticket_event_date_name: display_text,
      ticket_event_date_date: date,
    });
  }

  function buy({id: slot_id, title: slot_name}: EventSession) {
    if (!gate()) {
      return;
    }
    const day = dayPress.current;
    void send({
      request() {
        setBought(slot_id);
        return dispatch(openSession({event_slug, slot_id}));
      },
      onFailed: message => notice(message, {title: text('no_tickets', 'No Tickets')}),
      onDone() {
        // Whoever presses another day meanwhile stays, and buys for that one.
        if (dayPress.current !== day) {
          return;
        }
        AnalyticService.recordEvent('ticket_event_buy_ticket_clicked', null, {
          ...facts,
          ticket_event_session_id: slot_id,
          ticket_event_slot_title: slot_name,
        });
        go('Events', 'EventCart', {slot_id, slot_name});
      },
    });
  }

  function followLink(link: string) {
    void openOutside(link);
    AnalyticService.recordEvent('ticket_event_external_link_clicked', null, {
      ...facts,
      ticket_event_external_link: link,
    });
  }

  const renderSessions = () => {
    const isLong = slots.items.length > slots.initial_display_count;
    const shown = isUnfolded ? slots.items : slots.items.slice(0, slots.initial_display_count);
    return (
      <>
        {shown.map(session => (
          <TimeSlotCard
            key={session.id}
            session={session}
            startTimeLabel={
              isMatch(header.ticket_type)
                ? header.start_time_label || text('kickoff', 'Kickoff')
                : text('start_at', 'Start at')
            }
            hideDuration={event.hide_duration}
            hidePrice={event.hide_price ?? event.info?.hide_price ?? header.hide_price ?? false}
            isBusy={isDayComing || (isBusy && bought === session.id)}
            isOff={isBusy && bought !== session.id}
            onBuyPress={() => buy(session)}
          />
        ))}
        {isLong && (
          <ButtonV2
            size="small"
            variant="secondary"
            onPress={() => setUnfolded(isUnfolded ? '' : shape)}>
            {isUnfolded ? text('show_less', 'Show less') : text('view_more', 'View More')}
          </ButtonV2>
        )}
      </>
    );
  };

  const hasDays = isOurs && days.items.length > 0;
  return (
    <Card
      title={
        hasDays
          ? days.title || text('event_sessions', 'Dates')
          : text('navbar_event_tickets', 'Tickets')
      }>
      {hasDays && (
        <Sideways style={styles.strip} contentContainerStyle={styles.days}>
          {days.items.map(day => (
            <DayButton key={day.id} day={day} onPress={() => selectDay(day)} />
          ))}
        </Sideways>
      )}
      {!isOurs && outside ? (
        <ButtonV2
          size="medium"
          disabled={!outside.link}
          onPress={() => outside.link && followLink(outside.link)}>
          {outside.text}
        </ButtonV2>
      ) : isOurs && slots.items.length > 0 ? (
        renderSessions()
      ) : (
        <View style={styles.soon}>
          <CustomText type="H3" textAlign="center" color={colors.white}>
            {text('coming_soon', 'Coming Soon')}
          </CustomText>
          <CustomText type="P2" textAlign="center" color={colors.white}>
            {text('tickets_will_be_soon_available', 'Tickets will be soon available')}
          </CustomText>
        </View>
      )}
    </Card>
  );
}

function DayButton({day, onPress}: {day: EventDay; onPress: () => void}) {
  const words = day.display_text.split(' ');
  const [weekday, date, month] = words.length === 3 ? words : [];
  const color = day.is_selected ? colors.white : colors.TextSelected;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={day.display_text}
      aria-checked={day.is_selected}
      onPress={onPress}
      style={[styles.day, day.is_selected && styles.selected]}>
      <CustomText type="P3" color={color}>
        {weekday}
      </CustomText>
      <CustomText type="P3" color={color}>
        {month}
      </CustomText>
      <CustomText type="P1_MEDIUM" color={color}>
        {date}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: {marginHorizontal: -CARD_PADDING},
  days: {gap: wp(8), paddingHorizontal: CARD_PADDING},
  day: {
    alignItems: 'center',
    gap: 2,
    minWidth: wp(60),
    paddingVertical: hp(8),
    paddingHorizontal: wp(8),
    borderRadius: normalize(16),
    backgroundColor: colors.background,
  },
  selected: {backgroundColor: colors.primary},
  soon: {
    gap: hp(4),
    padding: wp(28),
    borderRadius: normalize(16),
    backgroundColor: colors.TextSelected,
  },
});
