// One rule for finding a booking whose payment is in doubt, in a list of the customer's bookings.
import {type Id, isSameId} from '@/records/shape';

import {type Doubt, isOfOther, isPaidByOther} from './doubts';
import {newRowsOf} from './newRow';
import type {Finding} from './types';

type Sought<Row> = {
  rows: Row[];
  idOf: (row: Row) => Id | undefined;
  /** The list's ids from before the payment, where it could be read then. */
  earlier: Id[] | undefined;
  /** Whether it is what was paid for; nothing where the row does not say. */
  fits: (row: Row) => boolean | undefined;
  /** Where a list also has those that nobody paid: nothing for one that is not settled. */
  isPaid?: (row: Row) => boolean | undefined;
  ticketUrlOf?: (row: Row) => string | undefined;
};

/** What the back end shows does not decide it. Then the word of its own result page counts, if there is one. */
export function byPageAlone({id, saidPaid}: Doubt, reason: string): Finding {
  if (saidPaid) {
    return {status: 'paid', id};
  }
  throw new Error(reason);
}

/** By the id that the answer has named, else as the new row that fits. Throws when nobody can tell. */
export function findPaid<Row>(
  doubt: Doubt,
  {rows, idOf, earlier, fits, isPaid = () => true, ticketUrlOf}: Sought<Row>,
): Finding {
  const named = rows.find(row => isSameId(idOf(row), doubt.id));
  // A booking that waited for its payment may have been taken up for something else.
  const isOwn = (row: Row) =>
    !isOfOther(doubt, idOf(row)) || (fits(row) === true && !isPaidByOther(doubt, idOf(row)));
  const own = named && isOwn(named) ? named : undefined;
  if (own && isPaid(own) === false) {
    return {status: 'unpaid'};
  }
  const mayFit = rows.filter(
    row => fits(row) !== false && isPaid(row) !== false && !isOfOther(doubt, idOf(row)),
  );
  // A row without an id may be new, or may not.
  const known = earlier?.filter(one => one !== '');
  const found = own ? [own] : newRowsOf(mayFit, idOf, known ?? []);
  const isSure = (row: Row) =>
    row === own
      ? fits(row) !== false
      : known !== undefined &&
        (idOf(row) ?? '') !== '' &&
        !doubt.unsure?.some(one => isSameId(one, idOf(row))) &&
        fits(row) === true;
  const paid = found.find(row => isSure(row) && isPaid(row) === true);
  if (paid) {
    const id = idOf(paid);
    return {
      status: 'paid',
      id: id === undefined ? undefined : String(id),
      ticketUrl: ticketUrlOf?.(paid),
    };
  }
  return found.length > 0
    ? byPageAlone(doubt, 'A row may be the payment, or may not.')
    : {status: 'unseen'};
}
