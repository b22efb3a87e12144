import {AppState} from 'react-native';

import type {TamweenCardLogin} from '@/records/tamween';
import type {AppThunk} from '@/store/store';

import {
  selectTamweenIsTimeout,
  selectTamweenUser,
  setRemainingTime,
  setTamweenUser,
} from './tamweenSlice';

/** Milliseconds; NaN for what is no date. */
const endOf = ({token_exp}: TamweenCardLogin) =>
  new Date(/^\d+$/.test(String(token_exp)) ? Number(token_exp) : token_exp).getTime();

/** One card at a time is signed in, so one clock runs. */
let stop: (() => void) | undefined;

/**
 * Starts a card's login, which ends by the clock: a phone that sleeps does not tick. It goes on
 * wherever the customer is, until nothing is left or the card has been signed out. False when the
 * login has no token or no readable end.
 */
export const startTamweenTimerThunk =
  (login: TamweenCardLogin): AppThunk<boolean> =>
  (dispatch, getState) => {
    const end = endOf(login);
    if (!login.token || Number.isNaN(end)) {
      return false;
    }
    const update = () => {
      const isSignedIn = selectTamweenUser(getState())?.token === login.token;
      // The back end may have ended it before its time.
      if (isSignedIn && !selectTamweenIsTimeout(getState())) {
        dispatch(setRemainingTime(Math.floor(end / 1000) - Math.floor(Date.now() / 1000)));
      } else {
        stop?.();
      }
    };
    stop?.();
    const timer = setInterval(update, 1000);
    const subscription = AppState.addEventListener('change', update);
    stop = () => {
      clearInterval(timer);
      subscription.remove();
    };
    // The time first: a card without any would count as timed out for a moment.
    dispatch(setRemainingTime(Math.floor(end / 1000) - Math.floor(Date.now() / 1000)));
    dispatch(setTamweenUser(login));
    update();
    return true;
  };
