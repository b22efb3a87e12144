import type {PayloadAction, UnknownAction} from '@reduxjs/toolkit';

type Outcome<Payload> = PayloadAction<Payload, string, never, {message?: string}>;

const ended =
  (end: 'pending' | 'fulfilled' | 'rejected') =>
  <Payload = undefined>(type: string) =>
  (action: UnknownAction): action is Outcome<Payload> =>
    action.type === `${type}/${end}`;

/**
 * How a request of another partition ended, told by its name, so that partitions react to one
 * another without importing one another.
 */
export const pending = ended('pending');
export const fulfilled = ended('fulfilled');
export const rejected = ended('rejected');
