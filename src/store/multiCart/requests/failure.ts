// Only for the requests of this folder, which no screen uses.
import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {setLastError} from '@/store/multiCart/multiCartSlice';
import type {AppDispatch} from '@/store/store';

export const NO_BASKET = 'Basket not found';

/** For a request's `catch`: keeps the failure's text as `last_error`, and rejects with it. */
export const keepFailure =
  (dispatch: AppDispatch, fallback: string) =>
  (error: unknown): never => {
    if (isCancelled(error)) {
      throw error;
    }
    const message = replyText(error, fallback);
    dispatch(setLastError(message));
    throw new Error(message);
  };
