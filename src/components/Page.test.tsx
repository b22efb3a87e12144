import {act, fireEvent, screen} from '@testing-library/react-native';

import {deferred} from '@test/deferred';
import {setOffline} from '@test/network';
import {renderOnScreen} from '@test/renderOnScreen';

import {LONG_WAIT_MS} from '@/hooks/useIsLate';
import {useLoad} from '@/hooks/useLoad';

import {CustomText} from './CustomText';
import Loader from './Loader';
import {LoadFailure} from './LoadStates';
import {Page} from './Page';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const waitLong = () => act(() => jest.advanceTimersByTime(LONG_WAIT_MS));

test('a page that waits keeps its bar, offers another try in time and takes a late answer', async () => {
  const answers = [deferred(), deferred()];
  let asked = 0;
  function Trips() {
    const load = useLoad(() =>
      (answers[asked++] ?? deferred()).promise.then(() => `trip ${asked}`),
    );
    return (
      <Page title="Trips" load={load} footer={<CustomText>Book</CustomText>}>
        {reply => <CustomText>{reply}</CustomText>}
      </Page>
    );
  }
  renderOnScreen(<Trips />);
  expect(screen.getByRole('header', {name: 'Trips'})).toBeOnTheScreen();
  expect(screen.getByRole('button', {name: 'Go back'})).toBeOnTheScreen();
  expect(screen.queryByText('Book')).toBeNull();

  waitLong();
  expect(screen.getByText('This takes longer than usual')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', {name: 'Try again'}));
  expect(screen.queryByText('This takes longer than usual')).toBeNull();

  waitLong();
  await act(async () => answers[1]?.resolve());
  expect(screen.getByText('trip 2')).toBeOnTheScreen();
  expect(screen.getByText('Book')).toBeOnTheScreen();
});

test('whoever has waited long may uncover the page', () => {
  renderOnScreen(<Loader />);
  expect(screen.queryByRole('button', {name: 'Close'})).toBeNull();

  waitLong();
  fireEvent.press(screen.getByRole('button', {name: 'Close'}));
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('a failure without words of its own is told as the missing network that it is', async () => {
  setOffline(true);
  renderOnScreen(<LoadFailure message="" onRetry={() => {}} />);
  expect(await screen.findByText('No connection')).toBeOnTheScreen();
  setOffline(false);
});
