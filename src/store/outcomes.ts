import {createAction, type UnknownAction} from '@reduxjs/toolkit';

type End = 'pending' | 'fulfilled' | 'rejected';
type Request = {typePrefix: string} & Record<End, (...given: never[]) => UnknownAction>;

/** Refuses a request whose type does not know its name: any text would pass for it. */
type NameOf<R extends Request> = string extends R['typePrefix'] ? never : R['typePrefix'];

const ended =
  <E extends End>(end: E) =>
  <R extends Request>(name: NameOf<R>) =>
  (action: UnknownAction): action is ReturnType<R[E]> =>
    action.type === `${name}/${end}`;

/**
 * How a request of another partition ended. Only its type is imported, so the partitions do not load
 * one another, and still a new name or reply fails the type check:
 * `addMatcher(fulfilled<typeof updateProfile>('profile/update'), …)`.
 */
export const pending = ended('pending');
export const fulfilled = ended('fulfilled');
export const rejected = ended('rejected');

/**
 * A cancelled request is neither fulfilled nor rejected. This follows it when no other of its kind is
 * under way, for slices that keep a loading mark: `addCase(cancelled(getMenu), …)`.
 */
export const cancelled = ({typePrefix}: {typePrefix: string}) =>
  createAction(`${typePrefix}/cancelled`);
