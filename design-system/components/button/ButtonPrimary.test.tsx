import {fireEvent, render, screen} from '@testing-library/react-native';

import {ButtonPrimary} from './ButtonPrimary';

test('a button that is busy keeps its name and takes no second press', () => {
  const onPress = jest.fn();
  const {rerender} = render(<ButtonPrimary label="Pay" secondLabel="QAR 42" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', {name: 'Pay, QAR 42'}));

  rerender(<ButtonPrimary label="Pay" secondLabel="QAR 42" onPress={onPress} loading />);
  fireEvent.press(screen.getByRole('button', {name: 'Pay, QAR 42', busy: true, disabled: true}));
  expect(onPress).toHaveBeenCalledTimes(1);
});
