import {AppState} from 'react-native';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {watchSession} from '@/services/api/session';
import type {AppDispatch, RootState} from '@/store/store';

import {takeStartBack} from './storedStart';
import {
  forgetDiscountLevels,
  resetTreasure,
  setPopupVisible,
  setRemainingTime,
} from './treasureSlice';

const TICK_MS = 1000;

/** One clock for the whole run of the app, whoever has fetched the offer. */
const clock = {endsAt: 0, remainingSeconds: 0, isSameCustomer: () => true};
let stopTicking: (() => void) | undefined;

const secondsUntil = (moment: number) => Math.ceil((moment - Date.now()) / 1000);
const twoDigits = (count: number) => String(count).padStart(2, '0');

function showAlertPopup(dispatch: AppDispatch, getState: () => RootState) {
  const {cart, multiCart} = getState();
  const holdsTreasure = [cart, ...Object.values(multiCart.baskets)].some(({items}) =>
    items.some(line => line.treasureId),
  );
  dispatch(holdsTreasure ? setPopupVisible(true) : resetTreasure());
}

function stopClock() {
  stopTicking?.();
  stopTicking = undefined;
}

function endCountdown(dispatch: AppDispatch) {
  stopClock();
  dispatch(setRemainingTime(''));
  dispatch(forgetDiscountLevels());
  dispatch(showAlertPopup);
  // If this fails no harm is done: a start that has run out is replaced by the next one.
  storage.removeItem(STORAGE_KEYS.countdownStartTime).catch(() => {});
}

function updateCountdown(dispatch: AppDispatch) {
  const seconds = clock.remainingSeconds;
  dispatch(setRemainingTime(`${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`));
  if (seconds > 0) {
    clock.remainingSeconds -= 1;
  } else {
    dispatch(endCountdown);
  }
}

function startTicking(dispatch: AppDispatch) {
  // After a sign-out the clock stops without a word.
  const take = (step: typeof updateCountdown) =>
    clock.isSameCustomer() ? dispatch(step) : stopClock();
  const timer = setInterval(() => take(updateCountdown), TICK_MS);
  // Timers rest in the background; the offer's time does not.
  const watch = AppState.addEventListener('change', state => {
    if (state === 'active') {
      clock.remainingSeconds = secondsUntil(clock.endsAt);
      take(clock.remainingSeconds > 0 ? updateCountdown : endCountdown);
    }
  });
  return () => {
    clearInterval(timer);
    watch.remove();
  };
}

/** Goes on from the stored start while that has time left, else begins anew. */
export const startCountdown =
  (minutes?: number) => async (dispatch: AppDispatch, getState: () => RootState) => {
    if (!minutes) {
      return;
    }
    const length = minutes * 60_000;
    const isSameCustomer = watchSession();
    try {
      await takeStartBack(getState().auth.userData.id);
      let startedAt = Number(await storage.getItem(STORAGE_KEYS.countdownStartTime));
      if (!isSameCustomer()) {
        return;
      }
      const age = Date.now() - startedAt;
      // The phone's clock may have been set back since.
      const hasTimeLeft = age >= 0 && age < length;
      if (!hasTimeLeft) {
        startedAt = Date.now();
        await storage.setItem(STORAGE_KEYS.countdownStartTime, String(startedAt));
      }
      clock.isSameCustomer = isSameCustomer;
      clock.endsAt = startedAt + length;
      clock.remainingSeconds = secondsUntil(clock.endsAt);
      stopTicking ??= startTicking(dispatch);
    } catch (error) {
      console.warn('No treasure countdown:', error);
    }
  };
