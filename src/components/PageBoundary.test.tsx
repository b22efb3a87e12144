import {fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';

import {renderOnScreen} from '@test/renderOnScreen';

import {ButtonV2} from './buttons/ButtonV2';
import {TopNavbarV3} from './headers/TopNavbarV3';
import {PageBoundary} from './PageBoundary';

function Orders() {
  const [isBroken, setBroken] = useState(false);
  if (isBroken) {
    throw new Error('An odd order');
  }
  return (
    <>
      <TopNavbarV3 title="Your orders" />
      <ButtonV2 onPress={() => setBroken(true)}>More</ButtonV2>
    </>
  );
}

test('a broken page is reported, keeps its title, does not blame the connection and can be tried again', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  renderOnScreen(
    <PageBoundary>
      <Orders />
    </PageBoundary>,
  );
  fireEvent.press(await screen.findByText('More'));

  expect(screen.getByText('This page did not open')).toBeOnTheScreen();
  expect(screen.getByRole('header', {name: 'Your orders'})).toBeOnTheScreen();
  expect(screen.queryByText(/connection/)).toBeNull();
  expect(log).toHaveBeenCalledWith(expect.stringContaining('[error] A page: Error: An odd order'));

  fireEvent.press(screen.getByRole('button', {name: /again|retry/i}));
  expect(screen.getByText('More')).toBeOnTheScreen();
  log.mockRestore();
});
