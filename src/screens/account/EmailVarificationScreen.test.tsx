import {act, fireEvent, screen} from '@testing-library/react-native';

import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';

import {selectUserData} from '@/store/auth/authSlice';
import {sendVerificationOtp} from '@/store/profile/profileRequests';
import {selectProfile} from '@/store/profile/profileSlice';

import EmailVarificationScreen from './EmailVarificationScreen';

const email = 'noor@example.com';
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useRoute: () => ({params: {params: {email: 'noor@example.com', isFromHomeScreen: true}}}),
}));

function verify(code: string) {
  fireEvent.changeText(screen.getByLabelText('Enter the code'), code);
  fireEvent.press(screen.getByRole('button', {name: 'Verify Email'}));
}

it('says why a code is wrong; a right one that is answered late closes no other page', async () => {
  const {store, asked, redraw} = renderOnScreen(<EmailVarificationScreen />, {customer: 101});
  await act(() => store.dispatch(sendVerificationOtp({email})));
  verify('111111');
  expect(await screen.findByText('This code is not right.')).toBeTruthy();

  const slow = holdAnswer('customer/profile/email/otp/verify');
  verify('123456');
  await slow.isAnswered();
  redraw(<></>);
  await slow.release();

  expect(selectProfile(store.getState()).verifiedEmail).toBe(email);
  expect(selectUserData(store.getState()).email).toBe(email);
  expect(asked).toEqual([]);
});
