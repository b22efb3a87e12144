import {useEffect} from 'react';

import {useNow} from '@/hooks/useNow';
import {useText} from '@/hooks/useText';
import {parseDateTime} from '@/i18n/dates';
import {countOf} from '@/i18n/timeUnits';
import type {GiftInfo} from '@/records/challenge';
import {getRewardStatusAction} from '@/store/home/rewardRequests';
import {useAppDispatch} from '@/store/hooks';

type Text = (key: string, english: string) => string;

/** "2 days 3 hours left": the largest unit and the one below it. Empty once the time is over. */
export function getTimeRemaining(end: Date, now: Date, text: Text): string {
  const left = end.getTime() - now.getTime();
  if (!(left > 0)) {
    return '';
  }
  const minutes = Math.max(1, Math.floor(left / 60_000));
  const units = [
    [Math.floor(minutes / 1440), 'day'],
    [Math.floor(minutes / 60) % 24, 'hour'],
    [minutes % 60, 'minute'],
  ] as const;
  const largest = units.findIndex(([count]) => count > 0);
  const shown = units
    .slice(largest, largest + 2)
    .filter(([count]) => count > 0)
    .map(([count, unit]) => countOf(count, unit, text));
  return [...shown, text('left', 'left')].join(' ');
}

/** The end that was last asked about. Several widgets show one challenge, and one request will do. */
let askedAbout: string | undefined;

/** The countdown of a challenge. At its end the back end is asked, once, what follows. */
export function useTimeRemaining({id, end_time}: GiftInfo): string {
  const text = useText();
  const dispatch = useAppDispatch();
  const now = useNow();
  const end = parseDateTime(end_time);
  const ended = end <= now ? `${id} ${end}` : undefined;
  useEffect(() => {
    if (ended && ended !== askedAbout) {
      askedAbout = ended;
      void dispatch(getRewardStatusAction());
    }
  }, [dispatch, ended]);
  return getTimeRemaining(new Date(end), new Date(now), text);
}
