import {act} from '@testing-library/react-native';
import {AppState, type AppStateStatus} from 'react-native';

type Listener = (state: AppStateStatus) => void;
const listeners = new Set<Listener>();
AppState.addEventListener = ((_, listener: Listener) => {
  listeners.add(listener);
  return {remove: () => listeners.delete(listener)};
}) as typeof AppState.addEventListener;

const MINUTE = 60_000;
export const NIGHT = 11 * 60 * MINUTE;

/** Puts the phone away for so long, and takes it up again. An iPhone's notices only make the app "inactive". */
export async function leaveFor(milliseconds: number, away: AppStateStatus = 'background') {
  const back = Date.now() + milliseconds;
  const clock = jest.spyOn(Date, 'now');
  for (const state of [away, 'active'] as const) {
    AppState.currentState = state;
    await act(async () => listeners.forEach(listener => listener(state)));
    clock.mockReturnValue(back);
  }
  clock.mockRestore();
}

export const leaveForAMinute = () => leaveFor(MINUTE);
