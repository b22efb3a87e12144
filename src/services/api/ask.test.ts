/*
 * Checks how ask and the error helpers judge answers that come with a 200. The adapter of
 * ApiClient is replaced, so its interceptors and axios's own parsing still run but nothing reaches
 * a network. Most tests set an answer first and then ask for the same sample route, varied by
 * spreading flags over it.
 */
import {route, sends} from '@/records/route';
import {needed, number, record} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {createRouteAction} from '@/store/createRequestAction';
import store from '@/store/store';

import {ApiClient} from './ApiClient';
import {ask} from './ask';
import {asCertain, isCertainRefusal} from './errors';

const place = route({
  method: 'POST',
  path: 'customer/vendors/:vendor/orders',
  body: sends<{vendor: string; note?: string; order_id?: number}>(),
  reply: record({order_id: needed(number)}),
});
const DEFAULT_TEXT = 'Something went wrong! Try again later.';

/** Answers every request with a 200 and this body; gives the requests that came. */
function answerWith(data: string, meanwhile?: () => void) {
  // Axios has already turned the body into JSON text when the adapter is called, so it is parsed
  // back here. The answer is given as text too, and axios parses it on the way out.
  const asked: {url?: string; data: unknown}[] = [];
  ApiClient.defaults.adapter = async config => {
    asked.push({url: config.url, data: JSON.parse(config.data)});
    meanwhile?.();
    return {data, status: 200, statusText: '', headers: {}, config};
  };
  return asked;
}

beforeAll(() => store.getState());

// The code is the body's own status if it has one, as with 302, and otherwise the HTTP status 200.
// A message that is not a text falls back to the general one.
it.each([
  ['a login page', '<!doctype html>', DEFAULT_TEXT, '200'],
  ['no body', '', DEFAULT_TEXT, '200'],
  ['a reply without its needed field', '{"message_en":"Closed"}', 'Closed', '200'],
  ['a refusal by status', '{"order_id":1,"status":302,"message_en":"Far"}', 'Far', '302'],
  [
    'a refusal whose text is a record',
    '{"order_id":1,"success":false,"message_en":{}}',
    DEFAULT_TEXT,
    '200',
  ],
])('fails on %s inside a 2xx', async (_, body, message, code) => {
  answerWith(body);

  await expect(ask(place, {vendor: '7'})).rejects.toMatchObject({message, code});
});

const no = {success: false, message_en: 'The card was declined.'};

// True means the refusal is sure enough to let the customer pay again. A new order, a pending
// payment, a payment page or one paid order among several makes it uncertain. An order_id of 0
// counts as no order.
it.each<[string, object, boolean]>([
  ['a no with its reason', no, true],
  ['a word for a status', {status: 'failed', message: 'Sold out'}, true],
  ['a status', {...no, status: 422}, true],
  ['a no without a reason', {success: false}, false],
  ['a no in general words', {...no, message_en: 'Something went wrong'}, false],
  ['a fault in words', {...no, message_en: 'A server error occurred, try later'}, false],
  ['words alone', {message_en: 'Thank you'}, false],
  ['a fault of the back end', {...no, status: 500}, false],
  ['no order', {...no, order_id: 0, html: {href: ''}}, true],
  ['an order', {...no, order_id: 7}, false],
  ['the order that was to be paid', {...no, data: {order_id: '5'}}, true],
  ['an order under a status', {status: 422, message: 'Late', data: {order_id: 7}}, false],
  ['an order whose payment has failed', {...no, order_id: 7, payment_status: 'failed'}, true],
  ['an order that is not paid', {...no, payment_successful: false, data: {order_id: 7}}, true],
  ['a pending payment', {...no, payment_successful: false, payment_status: 'pending'}, false],
  [
    'one paid order of two',
    {...no, payment_successful: false, orders: [{order_id: 7, payment_status: 'succeeded'}, {}]},
    false,
  ],
  ['a page', {...no, payment_successful: false, html: {href: 'https://pay.example'}}, false],
  ['one of two orders', {...no, orders: [{success: true, order_id: 7}, {success: false}]}, false],
])('tells whether %s inside a 2xx leaves a payment open', async (_, answer, isCertain) => {
  answerWith(JSON.stringify(answer));

  // The 5 sent here is the order to be paid, so the row that answers with order_id '5' names no
  // new order and stays certain.
  const paying = store.dispatch(createRouteAction('pay', place)({vendor: '7', order_id: 5}));
  const refusal: unknown = await paying
    .unwrap()
    .catch(asCertain)
    .catch((error: unknown) => error);

  expect(isCertainRefusal(refusal)).toBe(isCertain);
});

it('takes an empty answer or a refusal only where the route says so', async () => {
  // An empty text would be unreadable on the plain route; mayBeEmpty lets it be read as an empty
  // record.
  answerWith('');
  expect(await ask({...place, reply: record({}), mayBeEmpty: true}, {vendor: '7'})).toEqual({});

  // The status 302 marks a refusal, which keepsRefusals hands back instead of throwing. The
  // reply's shape also turns the text '5' into a number.
  answerWith('{"order_id":"5","status":302}');
  expect(await ask({...place, keepsRefusals: true}, {vendor: '7'})).toEqual({
    order_id: 5,
    status: 302,
  });
});

it('lets no value lead to another path', async () => {
  const asked = answerWith('{"order_id":5}');

  // Slashes and the question mark are encoded, so the value stays one segment of the path.
  // Encoding leaves dots as they are, so '..' has to be refused outright; the list below shows
  // that it was not sent.
  await ask(place, {vendor: '7/../x?y', note: 'ring'});
  await expect(ask(place, {vendor: '..'})).rejects.toThrow('cannot stand in a path');

  // The vendor normally leaves the body once it is in the path; with repeatsPathFields it stays in
  // both.
  await ask({...place, repeatsPathFields: true}, {vendor: '7'});

  expect(asked).toEqual([
    {url: 'customer/vendors/7%2F..%2Fx%3Fy/orders', data: {note: 'ring'}},
    {url: 'customer/vendors/7/orders', data: {vendor: '7'}},
  ]);
});

it('cancels what was asked for a customer who has left, unless it is for everybody', async () => {
  // The sign-out happens while the request is under way, so the answer arrives for a customer who
  // is gone.
  answerWith('{"order_id":5}', () => store.dispatch(signedOut()));

  await expect(ask(place, {vendor: '7'})).rejects.toMatchObject({name: 'AbortError'});
  expect(await ask({...place, isForEverybody: true}, {vendor: '7'})).toEqual({order_id: 5});
});
