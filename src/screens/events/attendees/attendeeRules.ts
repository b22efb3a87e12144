import {validateEmail} from '@/components/form/profileForm';
import type {Attendee, BookedEvent, EventTicketItem} from '@/records/event';

/** A name, and not a number that slipped into its field. */
export const isInputValid = (name: string) => name !== '' && !/^\d+$/.test(name);

/** Tickets are sent there at once, so an end such as ".c" is a slip. */
export const isEmail = (email: string) => validateEmail(email) && /(\.[a-z]{2,}|\])$/i.test(email);

/** Keeps the marks of a record true to what it says. */
export const checked = (attendee: Attendee): Attendee => ({
  ...attendee,
  isFullNameValid: isInputValid(attendee.full_name ?? ''),
  isEmailValid: isEmail(attendee.email?.trim() ?? ''),
});

/** The ages that may come; none for an event that does not ask. */
export function ageOptions({is_age_required, min_age, max_age}: BookedEvent): number[] {
  if (!is_age_required || min_age === undefined || max_age === undefined) {
    return [];
  }
  return Array.from({length: Math.max(0, max_age - min_age + 1)}, (_, index) => min_age + index);
}

export type TicketPlace = {ticket: EventTicketItem; key: string};

/** Names each ticket that is held by its kind and its number within it, whatever else is held. */
export const placesOf = (tickets: EventTicketItem[]): TicketPlace[] =>
  tickets.map((ticket, index) => {
    const before = tickets.slice(0, index).filter(({id}) => id === ticket.id);
    return {ticket, key: `${ticket.id} ${before.length}`};
  });

export type Missing = 'persons' | 'details' | 'age';

/** What keeps the customer from going on; nothing when everybody is complete. */
export function missingIn(
  attendees: (Attendee | undefined)[],
  count: number,
  isAgeRequired: boolean,
): Missing | undefined {
  const all = Array.from({length: count}, (_, index) => attendees[index]);
  if (all.includes(undefined)) {
    return 'persons';
  }
  const isComplete = all.every(
    one => one?.isFullNameValid && one.isMobileNumberValid && one.isEmailValid,
  );
  if (!isComplete) {
    return 'details';
  }
  return isAgeRequired && all.some(one => one?.age === undefined) ? 'age' : undefined;
}
