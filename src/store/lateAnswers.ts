import type {Middleware, UnknownAction} from '@reduxjs/toolkit';

import {endSession} from '@/services/api/session';

import {signedOut} from './auth/signedOut';
import {cancelled} from './outcomes';

type Outcome = UnknownAction & {
  meta: {requestId: string; requestStatus: string; aborted?: boolean};
};

const isOutcome = (action: unknown): action is Outcome =>
  typeof (action as Partial<Outcome>).meta?.requestStatus === 'string';

/**
 * Keeps cancelled requests from the reducers, where they would pass for failures or end the loading
 * of the request that replaced them. A sign-out cancels all that was asked for the customer.
 */
export const lateAnswers: Middleware = () => {
  /** The name of each request under way, by its id. */
  const underWay = new Map<string, string>();

  return next => action => {
    if (signedOut.match(action)) {
      endSession();
    }
    if (!isOutcome(action)) {
      return next(action);
    }
    const {requestId, requestStatus, aborted} = action.meta;
    const typePrefix = action.type.slice(0, action.type.lastIndexOf('/'));
    if (requestStatus === 'pending') {
      underWay.set(requestId, typePrefix);
      return next(action);
    }
    underWay.delete(requestId);
    if (!aborted) {
      return next(action);
    }
    const isReplaced = [...underWay.values()].includes(typePrefix);
    return isReplaced ? action : next(cancelled({typePrefix})());
  };
};
