// Only the answer to a press names a reservation. The phone keeps it, for tickets that are still held after a restart.
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord, storage} from '@/device/storage';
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

export async function keptReservationOf(slot_id: Id): Promise<TicketHold | undefined> {
  const found = kept.read(await readRecord(KEY));
  return isSameId(found?.slot_id, slot_id) ? found?.hold : undefined;
}
