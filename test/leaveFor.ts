import {act} from '@testing-library/react-native';
import {AppState} from 'react-native';

const listen = jest.spyOn(AppState, 'addEventListener');

const MINUTE = 60_000;
export const NIGHT = 11 * 60 * MINUTE;

/** Puts the phone away for so long, and takes it up again. Import it before the app is drawn. */
export async function leaveFor(milliseconds: number) {
  const back = Date.now() + milliseconds;
  const clock = jest.spyOn(Date, 'now');
  for (const state of ['background', 'active'] as const) {
    AppState.currentState = state;
    await act(async () => listen.mock.calls.forEach(([, onChange]) => onChange(state)));
    clock.mockReturnValue(back);
  }
  clock.mockRestore();
}

export const leaveForAMinute = () => leaveFor(MINUTE);
