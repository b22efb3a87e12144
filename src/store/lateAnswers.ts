import type {Middleware, UnknownAction} from '@reduxjs/toolkit';

import {signedOut} from './auth/signedOut';

type Outcome = UnknownAction & {meta: {requestId: string; requestStatus: string}};

const isOutcome = (action: unknown): action is Outcome =>
  typeof (action as Partial<Outcome>).meta?.requestStatus === 'string';

/** Places and countries are the same for everybody. */
const IS_OF_NOBODY = /^(app|country|location)\//;

/** What was asked for a customer who has left meanwhile must not reach the next one. */
export const lateAnswers: Middleware = () => {
  const underWay = new Set<string>();
  const unwanted = new Set<string>();

  return next => action => {
    if (signedOut.match(action)) {
      underWay.forEach(requestId => unwanted.add(requestId));
    }
    if (!isOutcome(action) || IS_OF_NOBODY.test(action.type)) {
      return next(action);
    }
    const {requestId, requestStatus} = action.meta;
    if (requestStatus === 'pending') {
      underWay.add(requestId);
      return next(action);
    }
    underWay.delete(requestId);
    return unwanted.delete(requestId) ? action : next(action);
  };
};
