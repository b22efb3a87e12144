// Only the answer to a press names a reservation. The phone keeps it, for tickets that are still held after a restart.
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord, storage} from '@/device/storage';
import {parseDateTime} from '@/i18n/dates';
import {type TicketHold, ticketHold} from '@/records/event';
import {type Id, id, isSameId, needed, record} from '@/records/shape';

import type {EventBookingDetailsState} from './eventBookingDetailsSlice';

const KEY = STORAGE_KEYS.ticketReservation;
const kept = record({slot_id: needed(id), hold: needed(ticketHold)});

export const forgetReservation = () => storage.removeItem(KEY).catch(() => undefined);

export const keepReservation = ({slot_id, eventSession: hold}: EventBookingDetailsState) =>
  hold
    ? storage.setItem(KEY, JSON.stringify({slot_id, hold})).catch(() => undefined)
    : forgetReservation();

/** What the back end has as held after its end belongs to another one. */
export async function keptReservationOf(slot_id: Id): Promise<TicketHold | undefined> {
  const {slot_id: own, hold} = kept.read(await readRecord(KEY)) ?? {};
  const hasEnded = parseDateTime(hold?.expires_at) <= Date.now();
  return isSameId(own, slot_id) && !hasEnded ? hold : undefined;
}
