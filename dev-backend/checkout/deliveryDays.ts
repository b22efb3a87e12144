import type {Asked} from '@dev-backend/asked';
import {say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import type {DeliveryDay} from '@/records/routes/deliveryTimes';
import {isOn} from '@/utils/isOn';

/** In minutes of the day. */
const OPENS = 9 * 60;
const CLOSES = 23 * 60;
const SLOT = 30;
/** No slot begins sooner than this. */
const LEAD = 60;

const twoDigits = (part: number) => String(part).padStart(2, '0');
const clockOf = (minutes: number, hours: number) => `${hours}:${twoDigits(minutes % 60)}`;

function slotOf(asked: Asked, date: string, start: number) {
  const end = start + SLOT;
  const shown = (minutes: number) => clockOf(minutes, Math.floor(minutes / 60) % 12 || 12);
  const half = end < 12 * 60 ? say(['AM', 'ص'], asked) : say(['PM', 'م'], asked);
  return {
    timeToView: `${shown(start)} – ${shown(end)} ${half}`,
    timeToSend: `${date} ${clockOf(start, Math.floor(start / 60)).padStart(5, '0')}:00`,
  };
}

/** The half hours within opening times on so many days, from today or tomorrow. */
export function deliveryDaysOf(asked: Asked, count: number): DeliveryDay[] {
  const moment = now(asked.world);
  const soonest = moment.getHours() * 60 + moment.getMinutes() + LEAD;
  const starts = Array.from({length: (CLOSES - OPENS) / SLOT}, (_, index) => OPENS + index * SLOT);
  const first = isOn(asked.fields.skipToday) || soonest > CLOSES - SLOT ? 1 : 0;
  return Array.from({length: count}, (_, index) => {
    const ahead = first + index;
    const day = new Date(moment.getFullYear(), moment.getMonth(), moment.getDate() + ahead);
    const date = [day.getFullYear(), day.getMonth() + 1, day.getDate()].map(twoDigits).join('-');
    const open = starts.filter(start => ahead > 0 || start >= soonest);
    return {date, times: open.map(start => slotOf(asked, date, start))};
  });
}
