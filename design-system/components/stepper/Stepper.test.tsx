import {fireEvent, render, screen} from '@testing-library/react-native';

import {Stepper} from './Stepper';

it.each([
  {state: 'default', reported: ['decrease', 'increase']},
  {state: 'minLimit', reported: ['increase']},
  {state: 'maxLimit', reported: ['decrease']},
] as const)('lets only $reported through in state $state', ({state, reported}) => {
  const taps: string[] = [];
  render(
    <Stepper
      count="1"
      state={state}
      onDecrement={() => taps.push('decrease')}
      onIncrement={() => taps.push('increase')}
    />,
  );
  fireEvent.press(screen.getByRole('button', {name: 'decrease'}));
  fireEvent.press(screen.getByRole('button', {name: 'increase'}));

  expect(taps).toEqual(reported);
});
