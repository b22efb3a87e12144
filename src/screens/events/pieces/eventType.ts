import {TicketType} from '@/records/event';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {selectEventState} from '@/store/events/eventSlice';

/** Printed tickets, which a courier brings. */
export const isPhysical = (type?: number) => type === TicketType.DELIVERED;

/** Whether the tickets that are held are printed ones. */
export function areHeldPrinted(state: object) {
  const {ticketTypes, selectedEvent} = selectEventState(state);
  const slug = selectEventBookingState(state).event?.event_slug ?? '';
  return isPhysical(slug in ticketTypes ? ticketTypes[slug] : selectedEvent?.header.ticket_type);
}

export const isMatch = (type?: number) =>
  type === TicketType.MATCH || type === TicketType.LEAGUE_MATCH;
