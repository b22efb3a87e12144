import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';

import {CustomText} from '@/components/CustomText';
import {LONG_WAIT_MS} from '@/hooks/useIsLate';

import {useHomeData} from './useHomeData';

function Landing() {
  const {landing, retry} = useHomeData();
  return <CustomText onPress={retry}>{landing.failure ?? landing.status}</CustomText>;
}

afterEach(() => jest.useRealTimers());

it('says so when the rows hang, and another try waits for them no longer', async () => {
  const hung = holdAnswer('public/landing');
  jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']});
  const {store} = renderOnScreen(<Landing />);
  await hung.isAnswered();
  await act(() => jest.advanceTimersByTimeAsync(LONG_WAIT_MS));
  fireEvent.press(screen.getByText('This takes longer than usual'));

  await waitFor(() => expect(screen.getByText('ready')).toBeOnTheScreen());
  expect(store.getState().home.landingData).not.toHaveLength(0);
});
