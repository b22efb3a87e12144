import {isCertainRefusal} from '@/services/api/errors';
import {watchSession} from '@/services/api/session';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import type {AppDispatch} from '@/store/store';
import {within} from '@/utils/within';

import {getSubscriptionDetailsAction} from './proSubscriptionRequests';

const PAUSES_MS = [2000, 6000, 20_000];
const PATIENCE_MS = 10_000;

/**
 * Gives the present details; nothing if the back end refuses them. It rejects while nobody knows
 * them, and then asks again by itself, quietly.
 */
export const reloadMembership =
  ([pause, ...later] = PAUSES_MS) =>
  async (dispatch: AppDispatch) => {
    const isSameCustomer = watchSession();
    try {
      return await dispatch(getSubscriptionDetailsAction()).unwrap();
    } catch (error) {
      if (isCertainRefusal(error)) {
        return undefined;
      }
      if (pause !== undefined) {
        const again = () => dispatch(reloadMembership(later)).catch(() => undefined);
        setTimeout(() => isSameCustomer() && void again(), pause);
      }
      throw error;
    }
  };

/**
 * The same after a change, which has been made all the same: it never rejects, and details that are long in
 * coming do not hold up the outcome. Home loads anew as well, which may still tell of a failed payment.
 */
export const refreshMembership = () => (dispatch: AppDispatch) => {
  dispatch(setHomeIsLoading(true));
  return within(
    dispatch(reloadMembership()).catch(() => undefined),
    PATIENCE_MS,
  );
};
