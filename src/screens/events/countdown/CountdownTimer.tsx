import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {clockText, useCountdown} from '@/hooks/useCountdown';
import {parseDateTime} from '@/i18n/dates';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {useAppSelector} from '@/store/hooks';

/** When the tickets go back; null without any. */
export function useExpiry(): number | null {
  const held = useAppSelector(state => selectEventBookingState(state).eventSession);
  const end = parseDateTime(held?.expires_at);
  return Number.isNaN(end) ? null : end;
}

/** How long the tickets are still held. It only shows the time: `ReservationClock` ends it. */
export function CountdownTimer() {
  const end = useExpiry();
  const seconds = useCountdown(end);
  return end === null ? null : (
    <Tag
      icon="time-line"
      label={clockText(seconds)}
      color={colors.red.tag}
      backgroundColor="#FFE9E8"
    />
  );
}
