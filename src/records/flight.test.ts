import {extraServices} from './flight';
import {fareCheck} from './routes/flights';

it.each([
  ['a price', 'QAR 25', [25]],
  ['none', undefined, [0]],
  ['nothing in its place', '', [0]],
  // For "QAR 0" nobody could have it.
  ['one that cannot be read', 'on request', []],
])('offers a bag with %s', (_, amount, amounts) => {
  const departure = [{id: 1, title: '23 kg', amount}];
  const read = extraServices.read({baggage: {departure}});
  expect(read?.baggage.departure.map(bag => bag.amount)).toEqual(amounts);
});

it('finds what a fare asks of its passengers beside the answer or in its data', () => {
  const terms = {token: 'held', passenger_form: [{key: 'Title'}]};
  for (const answer of [
    {success: true, data: {}, ...terms},
    {success: true, data: {...terms, code: 1204}},
    {success: true, data: terms, token: null, passenger_form: []},
  ]) {
    const read = fareCheck.reply.read(answer);
    expect(read).toMatchObject(terms);
    expect(read).not.toHaveProperty('code');
  }
  // Without a form there, a token in it may be that of the whole offer.
  const formless = {success: true, data: {token: 'offer'}};
  expect(fareCheck.reply.read(formless)).not.toHaveProperty('token');
});
