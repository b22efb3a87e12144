import {isCertainRefusal} from '@/services/api/errors';
import {watchSession} from '@/services/api/session';
import type {AppDispatch} from '@/store/store';

import {getSubscriptionDetailsAction} from './proSubscriptionRequests';

const PAUSES_MS = [2000, 6000, 20_000];

/**
 * Reloads the details after a change, and gives them if they came. It never rejects: the change has
 * been made all the same, so a failed reload is only repeated, quietly.
 */
export const refreshMembership =
  ([pause, ...later] = PAUSES_MS) =>
  async (dispatch: AppDispatch) => {
    const isSameCustomer = watchSession();
    try {
      return await dispatch(getSubscriptionDetailsAction()).unwrap();
    } catch (error) {
      if (pause !== undefined && !isCertainRefusal(error)) {
        setTimeout(() => isSameCustomer() && void dispatch(refreshMembership(later)), pause);
      }
      return undefined;
    }
  };
