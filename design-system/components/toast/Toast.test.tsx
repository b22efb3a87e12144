import {fireEvent, render, screen} from '@testing-library/react-native';

import {Toast} from './Toast';

test('the notice is read as a whole, and its button can be reached beside it', () => {
  const onRetry = jest.fn();
  render(
    <Toast
      title="Something went wrong"
      caption="Please try again"
      showButton
      buttonLabel="Retry"
      onButtonPress={onRetry}
    />,
  );
  const alert = screen.getByRole('alert', {name: 'Something went wrong. Please try again'});
  expect(alert).not.toContainElement(screen.getByText('Retry'));

  fireEvent.press(screen.getByRole('button', {name: 'Retry'}));
  expect(onRetry).toHaveBeenCalled();
});
