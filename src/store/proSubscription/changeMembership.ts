import type {ProDetails} from '@/records/pro';
import {isCancelled, isCertainRefusal} from '@/services/api/errors';
import {selectProType} from '@/store/auth/authSlice';
import type {AppDispatch, RootState} from '@/store/store';

import {refreshMembership} from './refreshMembership';
import {isProFailure} from './refusal';

/**
 * Sends a change. Without a clear "no" it may have been made: then the details are reloaded, and if
 * `isMade` finds it in them, it ends with an empty reply.
 */
export const changeMembership =
  <Reply>(request: () => Promise<Reply>, isMade?: (details: ProDetails) => boolean) =>
  async (dispatch: AppDispatch): Promise<Partial<Reply>> => {
    try {
      return await request();
    } catch (error) {
      const isOpen = !isCertainRefusal(error) && !isProFailure(error) && !isCancelled(error);
      const details = isOpen ? await dispatch(refreshMembership()) : undefined;
      if (details && isMade?.(details)) {
        return {};
      }
      throw error;
    }
  };

/** The same for a code or an invitation: it has worked if the customer has become a member. */
export const joinMembership =
  <Reply>(request: () => Promise<Reply>) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const wasMember = Boolean(selectProType(getState()));
    return dispatch(
      changeMembership(request, ({pro_data}) => !wasMember && Boolean(pro_data?.pro_type)),
    );
  };
