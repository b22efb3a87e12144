import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';

import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import type {PhoneNumberEntry} from '@/store/auth/loginPayload';

import {PhoneInput} from './PhoneInput';

const heard = jest.fn<void, [PhoneNumberEntry]>();

/** A page that keeps the number, and gives it back to the field. */
function Page({start}: {start?: PhoneNumberEntry}) {
  const [entry, setEntry] = useState(start);
  return (
    <PhoneInput
      initialCallingCode={entry?.countryCode}
      initialPhoneNumber={entry?.mobile}
      onChangeNumber={next => {
        heard(next);
        setEntry(next);
      }}
    />
  );
}

async function begin(countryCode: string, mobile: string) {
  const {store} = renderOnScreen(<Page start={{countryCode, mobile, isValid: true}} />);
  await waitFor(() => expect(store.getState().app.countryMobileCodeList).not.toHaveLength(0));
  return screen.getByLabelText('Mobile number');
}

it('calls half a number half, though it comes in one piece and the page hands it back', async () => {
  renderOnScreen(<Page />);
  fireEvent.changeText(await screen.findByLabelText('Mobile number'), '3366');
  expect(heard.mock.lastCall).toEqual([{countryCode: '974', mobile: '3366', isValid: false}]);
});

it.each([
  ['a digit too many in the middle', '974', '55000102', '550009102', '55000102'],
  ['one at the front', '974', '55000102', '955000102', '55000102'],
  ['one in a number that begins like the code', '974', '97412345', '974912345', '97412345'],
  ['one in a longer number from abroad', '91', '9112345678', '91123945678', '9112345678'],
  ['another number over it', '974', '55000102', '+974 5500 0103', '55000103'],
  ['another number before it', '974', '55000102', '5500010355000102', '55000103'],
  ['the digit that was missing behind a 0', '966', '055123467', '0551234567', '551234567'],
])('takes %s', async (_, code, held, typed, left) => {
  const field = await begin(code, held);
  fireEvent.changeText(field, typed);
  expect(field.props.value).toBe(left);
  expect(heard.mock.lastCall).toEqual([{countryCode: code, mobile: left, isValid: true}]);
});

it('keeps a number from abroad whole, and wrong, until its country is chosen', async () => {
  const field = await begin('974', '55000102');
  for (const typed of ['550007123', '5500071234']) {
    fireEvent.changeText(field, typed);
    expect(heard.mock.lastCall).toEqual([
      {countryCode: '974', mobile: '550007123', isValid: false},
    ]);
  }
  await press('Vudiv +974');
  await press(/^Algeria/, 'radio');
  expect(heard.mock.lastCall).toEqual([{countryCode: '213', mobile: '550007123', isValid: true}]);
});

it('takes a number that is typed key by key behind its calling code', async () => {
  const field = await begin('974', '5');
  fireEvent.changeText(field, '');
  for (const key of '97455000102') {
    fireEvent.changeText(field, `${field.props.value}${key}`);
  }
  expect(field.props.value).toBe('55000102');
});
