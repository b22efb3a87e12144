import {devBackend} from '@dev-backend/app';
import {pagePaymentsIn} from '@dev-backend/payments/charge';
import {getWorld} from '@dev-backend/world';

import {draftOf} from '@/payment/draft';
import {ORDER_RULES} from '@/payment/hostRules';
import {NO_OFFER} from '@/payment/offers';
import {Means} from '@/payment/types';
import {replyOfOrder} from '@/payment/wire';

import {signedCardForm} from './cardForm';
import {isResultPage, readOtherLink, readResultLink} from './resultLink';

it.each([
  ['kelvadi://cancelled', {status: 'cancelled'}],
  [
    'kelvadi://?order_id=48&ticket_url=https%3A%2F%2Fa.example',
    {status: 'paid', ticketUrl: 'https://a.example'},
  ],
  ['kelvadi://?order_id=48&ticket_url=file:///etc', {status: 'paid'}],
  [
    'kelvadi://failed?message=See+https://a.example%21',
    {status: 'failed', message: 'See https://a.example!'},
  ],
  ['kelvadi://?order_id=49', undefined],
  ['kelvadi://?transaction_id=48', undefined],
  ['https://a.example/?next=kelvadi://?order_id=48', undefined],
])('reads %s for order 48', (address, expected) => {
  expect(readResultLink(address, 'order_id', '48')).toEqual(expected);
});

const HOSTED = {html: {href: 'https://bank.example/1'}};
it.each([
  [undefined, HOSTED, {uri: HOSTED.html.href}],
  [undefined, {}, {cardFormOf: '48'}],
  [false, HOSTED, {cardFormOf: '48'}],
  [true, {}, undefined],
])(
  'where the back end charges cards: %j, and brings %j, shows %j',
  (chargesCards, brought, page) => {
    const offer = {...NO_OFFER, chargesCards};
    const terms = {offer, rules: ORDER_RULES, bill: () => ({total: 50})};
    const payment = draftOf({means: Means.NEW_CARD, wallet: false}, terms)!;
    const reply = replyOfOrder({order_id: 48, isFirstOrder: false, ...brought}, payment);
    expect(reply.status === 'page' ? reply.page : undefined).toEqual(page);
  },
);

it('takes a transaction without a number for paid', () => {
  expect(readResultLink('kelvadi://?transaction_id=', 'transaction_id')).toEqual({status: 'paid'});
});

it.each([
  ['kelvadi://', {status: 'paid'}],
  ['kelvadi://?status=failed&message=Declined', {status: 'failed', message: 'Declined'}],
  ['kelvadi://failed?reason=cancelled', {status: 'cancelled'}],
  ['kelvadi://failed?transaction_id=7&message=Declined', {status: 'failed', message: 'Declined'}],
  [
    'kelvadi://done?transaction_id=7&message=No+leg+failed&ticket_url=https%3A%2F%2Fa.example%2Ft',
    {status: 'paid', ticketUrl: 'https://a.example/t'},
  ],
  ['https://a.example/failed', undefined],
])('reads %s, a link in another form', (address, expected) => {
  expect(readOtherLink(address)).toEqual(expected);
});

it.each([
  ['https://pay.example/p/response.php?id=1', 'https://pay.example/p/', true],
  ['https://pay.example/p/process_payment.php', 'pay.example/p', true],
  ['https://bank.example/?back=https://pay.example/p/response.php', 'https://pay.example/p', false],
  ['https://pay.example/p/response.php.html', 'https://pay.example/p', false],
  ['https://pay.example/p/response.php', '/p', false],
])('knows whether %s is a result page of %s', (address, part, expected) => {
  expect(isResultPage(address, part)).toBe(expected);
});

it.each([
  [{cardId: 4, save_card: false}, 'card_id=4'],
  [{cardId: 0, save_card: false}, 'is_saved=false'],
])('signs a card form that the page takes only unchanged: %j', async (card, last) => {
  pagePaymentsIn(getWorld('forms')).push({
    id: 1,
    customerId: 102,
    language: 0,
    market: 1,
    title: ['Order 48', ''],
    rest: 1250,
    result: {name: 'order_id', id: 48},
    state: 'open',
    settle: () => true,
  });
  const headers = {'Content-Type': 'application/x-www-form-urlencoded'};
  const post = async (body: string) =>
    (await devBackend.request('/w/forms/pay/card', {method: 'POST', body, headers})).text();
  const form = signedCardForm('48', {user_id: 102, user_api_key: 'k-102'}, card);

  expect(form.replace(/[0-9a-f]{64}/, '…')).toBe(
    `type=payment&provider=cyber_source&user_id=102&order_id=48&signature=…&user_api_key=k-102&${last}`,
  );
  expect(await post(form)).toContain('QAR\u00A012.50');
  expect(await post(`${form}1`)).toContain('The signature is wrong.');
});
