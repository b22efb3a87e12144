import {TicketType} from '@/records/event';

/** Printed tickets, which a courier brings. */
export const isPhysical = (type?: number) => type === TicketType.DELIVERED;

export const isMatch = (type?: number) =>
  type === TicketType.MATCH || type === TicketType.LEAGUE_MATCH;
