import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {ExpandableText} from '@/components/ExpandableText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatDateTime, parseDateTime} from '@/i18n/dates';
import type {EventSession} from '@/records/event';
import {EventPrice} from '@/screens/events/pieces/EventPrice';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {
  session: EventSession;
  /** "Start at", or "Kickoff". */
  startTimeLabel: string;
  hideDuration: boolean;
  hidePrice: boolean;
  isBusy: boolean;
  /** Another session is being opened. */
  isOff: boolean;
  onBuyPress: () => void;
};

const CLOCK = /^\d{2}:\d{2}(:\d{2})?$/;

/** "h:mm A" of a time of the day, or of a date with its time. */
function timeOf({time_label, date_time = ''}: EventSession): string {
  const moment = parseDateTime(CLOCK.test(date_time) ? `2000-01-01T${date_time}` : date_time);
  return time_label || formatDateTime(moment, 'h:mm A');
}

/** One session, with its price and the way to its tickets. */
export function TimeSlotCard({session, startTimeLabel, ...props}: Props) {
  const text = useText();
  const {title, description, duration, location} = session;
  const facts = [
    session.date_time && {icon: 'time-line', words: `${startTimeLabel}: ${timeOf(session)}`},
    !props.hideDuration &&
      duration && {icon: 'timeline', words: `${text('duration', 'Duration')}: ${duration}`},
    location && {icon: 'map-pin-line', words: location},
  ].filter(fact => typeof fact === 'object');
  return (
    <View style={styles.card}>
      <CustomText type="P1_MEDIUM">{title}</CustomText>
      {description ? (
        <ExpandableText
          enableShowMore
          line={2}
          color={colors.TextUnselected}
          moreLabel={text('read_more', 'Read more')}>
          {description}
        </ExpandableText>
      ) : null}
      <View style={styles.facts}>
        {facts.map(({icon, words}) => (
          <View key={icon} style={styles.fact}>
            <Icon name={icon} size={wp(16)} color={colors.primary} />
            <CustomText type="P3">{words}</CustomText>
          </View>
        ))}
      </View>
      <View style={styles.foot}>
        <View style={styles.price}>
          <EventPrice
            type="P1_MEDIUM"
            isFree={session.is_free}
            price={session.original_price || undefined}
            // Without a price, an offer of 0 is not "free": the tickets have prices of their own.
            offer={session.original_price ? session.offer_price : session.offer_price || undefined}
            isHidden={props.hidePrice}
          />
        </View>
        <ButtonV2
          size="medium"
          disabled={props.isOff || session.booking_status !== 0}
          isLoading={props.isBusy}
          accessibilityLabel={`${text('buy', 'Buy')}: ${title}`}
          onPress={props.onBuyPress}
          style={styles.buy}>
          {text('buy', 'Buy')}
        </ButtonV2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: hp(8),
    padding: wp(12),
    borderRadius: normalize(16),
    backgroundColor: colors.background,
  },
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: wp(16), rowGap: hp(4)},
  fact: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  // Takes the free room even without a price, so that the button stands at the end.
  price: {flex: 1},
  buy: {minWidth: wp(104)},
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingTop: hp(8),
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
});
