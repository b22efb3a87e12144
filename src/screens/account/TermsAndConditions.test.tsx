import {CommonActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {rootNavigationRef} from '@/navigation/rootReference';
import {splashScreenAction} from '@/store/splash/splashRequests';

import TermsAndConditions from './TermsAndConditions';

it('shows the terms of an errand, which come with the start', async () => {
  const {store} = renderOnScreen(<TermsAndConditions />);
  await act(async () => {
    await store.dispatch(splashScreenAction({}));
    rootNavigationRef.dispatch(
      CommonActions.setParams({from_service: true, is_from_pick_and_drop: true}),
    );
  });
  await waitFor(() =>
    expect(screen.UNSAFE_getByType('WebView' as never).props).toMatchObject({
      source: {html: expect.stringContaining('backpack') as string},
    }),
  );
});

it('offers another try when the page of the site does not come', async () => {
  renderOnScreen(<TermsAndConditions />);
  const page = () => screen.UNSAFE_queryByType('WebView' as never);
  await waitFor(() => expect(page()).not.toBeNull());
  act(() => void page()?.props.onError());
  expect(page()).toBeNull();

  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}));
  expect(page()).not.toBeNull();
});
