import type {Asked} from '@dev-backend/asked';
import {say} from '@dev-backend/words';
import {now, recordsOf} from '@dev-backend/world';

import type {SentBy} from '@/records/route';
import type {countdownConfig} from '@/records/routes/home';

/**
 * `{"countdown": {"seconds": 10}}` begins the month of fasting: from then on the two kinds of
 * countdown follow each other, each that long.
 */
const countdownIn = recordsOf('countdown', world => ({seconds: 0, since: now(world).getTime()}));

const KINDS = [
  {type: 'iftar', title: ['until iftar', 'حتى الإفطار']},
  {type: 'suhoor', title: ['until suhoor ends', 'حتى نهاية السحور']},
] as const;

const clockTime = (time: number) => new Date(time).toISOString().slice(0, 19).replace('T', ' ');

/** The colours of dusk; the timer and the title lie on it. */
const DUSK = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 335 44" preserveAspectRatio="none">
<linearGradient id="a"><stop stop-color="#1d1060"/><stop offset=".5" stop-color="#5b1fb0"/><stop offset="1" stop-color="#1d1060"/></linearGradient>
<rect width="335" height="44" rx="22" fill="url(#a)"/>
<path d="M318 13a9 9 0 1 0 6 14 8 8 0 0 1-6-14M17 13a9 9 0 1 1-6 14 8 8 0 0 0 6-14" fill="#ffd66b"/></svg>`,
)}`;

export function currentCountdown(asked: Asked) {
  const {seconds, since} = countdownIn(asked.world);
  if (seconds <= 0) {
    return null;
  }
  const time = now(asked.world).getTime();
  const round = Math.floor((time - since) / 1000 / seconds);
  const {type, title} = KINDS[round % KINDS.length] ?? KINDS[0];
  return {
    type,
    title: say(title, asked),
    image: DUSK,
    server_time: clockTime(time),
    expiry: clockTime(since + (round + 1) * seconds * 1000),
  };
}

export const countdownReply = (asked: Asked): SentBy<typeof countdownConfig> => ({
  data: {ramadan_countdown: currentCountdown(asked)},
});
