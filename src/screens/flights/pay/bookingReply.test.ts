import {flightBook} from '@/records/routes/flights';
import {refusalIn} from '@/store/flights/flightAnswer';

import {refusalOfFlight, replyOfFlight} from './bookingReply';

const html = {href: 'https://bank.example/1'};

it.each([
  [{success: true, html}, 'page'],
  [{success: true, data: {html}}, 'page'],
  [{success: true, payment_successful: false, html}, 'page'],
  [{success: true, payment_successful: false}, 'refused'],
  [{success: true, error: 'Sold out', payment_successful: true}, 'refused'],
  [{success: true, error: {message: 'Sold out'}}, 'refused'],
  [{success: true, error: 0}, 'paid'],
  [{success: true, error: {}}, 'paid'],
  [{success: true}, 'paid'],
  [{payment_successful: true, html}, 'paid'],
  [{data: {payment_successful: true, booking_id: 7, ticket_url: 'https://t.example/7'}}, 'paid'],
  [{message: 'Try later'}, 'refused'],
])('takes %j as %s', (answer, status) => {
  const {reply} = flightBook;
  expect(replyOfFlight(reply.read(answer)!)).toMatchObject({status});
});

it.each([
  [
    {booking_id: 7, message: 'Booked'},
    {status: 'refused', id: '7'},
  ],
  [{pnr: 'K3X9', message: 'Booked'}, undefined],
  [
    {payment_successful: false, message: 'Declined'},
    {status: 'refused', message: 'Declined'},
  ],
  [{error: 'Sold out'}, {status: 'refused', message: 'Sold out'}],
  [
    {error: 'Sold out', booking_id: 7},
    {status: 'refused', id: '7'},
  ],
  [{error: 'Late', pnr: 'K3X9'}, {status: 'refused'}],
])('takes the words of %j for a certain no only with one: %j', (answer, expected) => {
  const reply = flightBook.reply.read(answer)!;
  const refusal = refusalIn(reply);
  expect(refusal ? refusalOfFlight(refusal) : replyOfFlight(reply)).toEqual(expected);
});

it.each([
  [refusalIn({success: false, message: 'No'}), true],
  [refusalIn({code: 422}), true],
  [refusalIn({success: false, message: 'Late', data: {booking_id: 7}}), false],
  [refusalIn({success: false, message: 'Late', pnr: 'K3X9'}), false],
  [refusalIn({message: 'Booked'}), false],
  [{message: 'No', status: 422}, true],
  [{message: 'Oops', status: 500}, false],
  [{message: 'No connection'}, false],
])('takes the rejection %j for a certain no: %s', (failure, isCertain) =>
  expect(refusalOfFlight(failure) !== undefined).toBe(isCertain),
);

it.each([
  ['an ended session', {message: 'Sign in', status: 401, code: '401'} as const, 401],
  ['a fare that has ended', {message: 'Too late', status: 401}, undefined],
])('hands on the status of %s: %s', (_, failure, httpStatus) =>
  expect(refusalOfFlight(failure)).toMatchObject({status: 'refused', httpStatus}),
);
