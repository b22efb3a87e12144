import {Alert, AppState, type AppStateStatus} from 'react-native';

import {showSystemAlert} from '.';

it('keeps an alert that comes in the background until the app is in front again', async () => {
  let turn: ((state: AppStateStatus) => void) | undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    turn = listener as typeof turn;
    return {remove: () => {}} as ReturnType<typeof AppState.addEventListener>;
  });
  AppState.currentState = 'background';
  const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

  showSystemAlert({title: 'The card was refused'});
  await Promise.resolve();
  expect(shown).not.toHaveBeenCalled();

  turn?.('active');
  await Promise.resolve();
  expect(shown).toHaveBeenCalledTimes(1);
});
