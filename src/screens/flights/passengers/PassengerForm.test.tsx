import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {changeWorld, getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo} from '@test/requests';

import {type FormField, formField, type PassengerEntry} from '@/records/flight';
import {verifyFlightAction} from '@/store/flights/flightRequests';

import {PassengerForm} from './PassengerForm';

const entry: PassengerEntry = {
  ...{id: 'child_1', type: 'child', label: 'Child 1', subtitle: ''},
  ...{isCompleted: false, data: null},
};
const FIELDS = [
  {key: 'FirstName', label: 'First name', validation: 'alpha', englishOnly: true},
  {key: 'Card', label: 'Miles card', englishOnly: true, order: 1},
  {key: 'Nationality', label: 'Nationality', type: 'nationality', order: 2},
  {key: 'Issued', label: 'Issuing country', type: 'nationality', order: 3},
  {key: 'Address', label: 'Address', englishOnly: true, order: 4},
].map(field => formField.read(field) as FormField);

function openForm(passenger_form: FormField[], passenger: PassengerEntry) {
  const onDone = jest.fn();
  const {store, redraw} = renderOnScreen(<></>, {customer: 102});
  const asked = {token: 'a', correlation_id: 'a'};
  const reply = {success: true, data: {}, passenger_form};
  store.dispatch(verifyFlightAction.pending('1', asked));
  store.dispatch(verifyFlightAction.fulfilled(reply, '1', asked));
  redraw(<PassengerForm entry={passenger} onDone={onDone} />);
  return onDone;
}

it('keeps what is typed as tickets have it, and each country in the field that asked for it', async () => {
  // The countries are asked for again when their sheet opens.
  changeWorld(getWorld('default'), {faults: [{path: 'country/code', status: 500}]});
  const onDone = openForm(FIELDS, entry);

  const name = await screen.findByLabelText('First name');
  fireEvent.changeText(name, 'زوي ');
  expect(name).toHaveProp('value', ' ');
  // A phone's keyboard is still writing the word.
  fireEvent.changeText(name, 'Zoé 2');
  expect(name).toHaveProp('value', 'Zoé 2');
  fireEvent(name, 'blur');
  expect(name).toHaveProp('value', 'Zoe ');
  await waitFor(() => expect(requestsTo('country/code')).toMatchObject([{status: 500}]));
  fireEvent.changeText(screen.getByLabelText('Miles card'), 'QX-٧7');
  fireEvent.changeText(screen.getByLabelText('Address'), 'Harbour 1\nVudiv');
  for (const [field, country] of [
    ['Nationality', 'Oman'],
    ['Issuing country', 'Kuwait'],
  ] as const) {
    fireEvent.press(screen.getByRole('button', {name: new RegExp(`^${field}`)}));
    fireEvent.press(await screen.findByRole('radio', {name: country}));
  }
  fireEvent.press(screen.getByRole('button', {name: 'Save'}));
  fireEvent.press(await screen.findByRole('button', {name: 'Confirm'}));
  await waitFor(() => expect(onDone).toHaveBeenCalled());
  expect(onDone.mock.lastCall?.[0].data.data).toMatchObject({
    ...{FirstName: 'Zoe', Card: 'QX-77', Address: 'Harbour 1 Vudiv'},
    ...{Nationality: 'Oman', PassengerNationality: 'Oman', Issued: 'Kuwait'},
  });
});

const adult: PassengerEntry = {...entry, id: 'adult_1', type: 'adult'};
const TITLE = {key: 'Title', label: 'Title', type: 'dropdown', options: ['Mr', 'Mrs', 'Ms']};
const withGender = (...fields: object[]) =>
  [...fields, {key: 'Gender', label: 'Gender', type: 'gender'}].map(
    field => formField.read(field) as FormField,
  );
const choose = (gender: string) => fireEvent.press(screen.getByRole('radio', {name: gender}));
const fill = () => fireEvent.press(screen.getByRole('button', {name: /^Fill in my details/}));

it('gives an account without a gender the title of the one that is chosen, until a title is chosen', async () => {
  openForm(withGender(TITLE), adult);
  const title = () => screen.getByRole('button', {name: /^Title/});

  fill();
  expect(title()).toHaveAccessibleName('Title, Mr');
  choose('Female');
  expect(title()).toHaveAccessibleName('Title, Ms');
  fill();
  expect(title()).toHaveAccessibleName('Title, Ms');

  fireEvent.press(title());
  fireEvent.press(await screen.findByRole('radio', {name: 'Mrs'}));
  choose('Male');
  choose('Female');
  expect(title()).toHaveAccessibleName('Title, Mrs');
});

it.each([
  ['does not show it', [{...TITLE, shown: false}]],
  ['hides a former one', [{...TITLE, key: 'Salutation', shown: false}, TITLE]],
])('also gives the ticket that title where the form %s', async (_, titles) => {
  const onDone = openForm(withGender(...titles), adult);
  fill();
  choose('Female');
  fireEvent.press(screen.getByRole('button', {name: 'Save'}));
  fireEvent.press(await screen.findByRole('button', {name: 'Confirm'}));
  await waitFor(() => expect(onDone).toHaveBeenCalled());
  expect(onDone.mock.lastCall?.[0].data.data).toMatchObject({Gender: 'Female', Title: 'Ms'});
});
