import {isAnyOf, type Middleware, type UnknownAction} from '@reduxjs/toolkit';

import {endSession} from '@/services/api/session';

import {signedOut} from './auth/signedOut';
import type {getOrdersActionHome} from './orders/homeOrdersRequest';
import {cancelled, fulfilled} from './outcomes';
import type {pearlUserTierConfigurationAction} from './pearls/clubRequests';
import type {getSubscriptionDetailsAction} from './proSubscription/proSubscriptionRequests';
import type {ridesHistoryAPI} from './rideBooking/rideHistoryRequests';
import type {getWalletHistory} from './wallet/walletRequests';

type Outcome = UnknownAction & {
  meta: {requestId: string; requestStatus: string; aborted?: boolean};
};

const isOutcome = (action: unknown): action is Outcome =>
  typeof (action as Partial<Outcome>).meta?.requestStatus === 'string';

/**
 * What several pages ask for, at any time and after each change. Once a later question is answered, an
 * answer to an earlier one would bring the old state back.
 */
const tellsPresentState = isAnyOf(
  fulfilled<typeof getOrdersActionHome>('orders/home'),
  fulfilled<typeof ridesHistoryAPI>('rides_history'),
  fulfilled<typeof getWalletHistory>('wallet'),
  fulfilled<typeof pearlUserTierConfigurationAction>('pearls/userTierConfiguration'),
  fulfilled<typeof getSubscriptionDetailsAction>('movaroPro/subscriptionDetails'),
);

/**
 * Keeps two kinds of answers from the reducers: those of cancelled requests, which would pass for failures
 * or end the loading of the request that replaced them, and overtaken ones. A sign-out cancels all that was
 * asked for the customer.
 */
export const lateAnswers: Middleware = () => {
  /** The name of each request under way, by its id. The oldest comes first. */
  const underWay = new Map<string, string>();
  const overtaken = new Set<string>();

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
    if (tellsPresentState(action) && underWay.has(requestId)) {
      for (const [id, name] of underWay) {
        if (id === requestId) {
          break;
        }
        if (name === typePrefix) {
          underWay.delete(id);
          overtaken.add(id);
        }
      }
    }
    underWay.delete(requestId);
    const isOvertaken = overtaken.delete(requestId);
    if (aborted) {
      const isReplaced = [...underWay.values()].includes(typePrefix);
      return isReplaced ? action : next(cancelled({typePrefix})());
    }
    return isOvertaken ? action : next(action);
  };
};
