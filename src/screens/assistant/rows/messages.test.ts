import {assistantHistoryItem} from '@/records/assistant';

import {
  type AssistantMessage,
  buildAssistantComponentMessage,
  clearStuckAssistantLoadingOnMessages,
  createAssistantLoadingPlaceholder,
  createOptimisticUserMessage,
  finalizeAssistantOnQuotaFinished,
  finalizeOrDropAssistantOnResponseCancel,
  hasAssistantVisiblePayload,
} from './messages';
import {extractMessageText} from './messageText';

it.each([
  [' Hi ', 'Hi'],
  [['One ', {text: 'two'}, {content: [{type: 'output_text', text: ' three '}]}], 'One two three'],
  [{parts: ['a', {text: 'b'}, '']}, 'ab'],
  [{answer: [{text: 'deep'}]}, 'deep'],
  [42, ''],
  [null, ''],
])('reads %j as %j', (content, text) => {
  expect(extractMessageText(content)).toBe(text);
});

/** As it comes from the socket. */
const rowOf = (component_type: string, data?: unknown) =>
  buildAssistantComponentMessage(
    assistantHistoryItem.read({type: 'component', component_type, data}) ?? {},
  );

it.each([
  ['restaurants', {Restaurants: [1], Title: 'Near'}, {vendors: [1], vendors_title: 'Near'}],
  ['reorder', [1, 2], {order_again: [1, 2], order_again_title: null}],
  ['order_again', {orders: [3], title: 'Again'}, {order_again: [3], order_again_title: 'Again'}],
  ['wallet_balance', 0, {wallet_balance: 0}],
  ['flights', {flights: [1], Title: 'No'}, {flights: [1], flights_title: null}],
  ['weather', '{"html":"<b>Sun</b>"}', {html_data: {html: '<b>Sun</b>', onClick: null}}],
  ['html', '"<b>Sun</b>"', {html_data: {html: '<b>Sun</b>', onClick: null}}],
  ['webview', '"https://sun.example"', {webview_data: 'https://sun.example'}],
  ['cuisines', JSON.stringify('{"cuisines":[1]}'), {cuisines: [1]}],
])('makes a row of the card %s', (component_type, data, fields) => {
  const row = rowOf(component_type, data);
  expect(row).toMatchObject({role: 'assistant', status: 'completed', ...fields});
  expect(hasAssistantVisiblePayload(row as AssistantMessage)).toBe(true);
});

it('makes no row of a card that cannot be read', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  expect(rowOf('products', '{')).toBeNull();
  expect(rowOf('products')).toBeNull();
  expect(rowOf('products', ' ')).toMatchObject({products: [], hasProductsComponent: false});
  expect(log).toHaveBeenCalledTimes(2);
});

it('keeps of a stopped answer what has come', () => {
  const started = {id: 'a', role: 'assistant', type: 'message', isLoadingText: true} as const;
  const stop = finalizeOrDropAssistantOnResponseCancel;
  expect(stop(createAssistantLoadingPlaceholder())).toBeNull();
  expect(stop({...started, content: ''})).toBeNull();
  expect(stop({...started, content: 'Two piz'})).toMatchObject({
    status: 'partial',
    isLoadingText: false,
  });
  const final = {...started, content: 'Done', isLoadingText: false};
  expect(stop(final)).toBe(final);
});

it('ends the waiting of answers that have come, and of the last one when the quota is used up', () => {
  const waiting = createAssistantLoadingPlaceholder();
  const rows = [createOptimisticUserMessage('Hi'), waiting];
  expect(clearStuckAssistantLoadingOnMessages(rows)).toBe(rows);

  const history = [{role: 'assistant', type: 'message', content: 'That was the last one'}];
  const [, last] = finalizeAssistantOnQuotaFinished(rows, history);
  expect(last).toMatchObject({
    content: 'That was the last one',
    status: 'completed',
    isLoadingText: false,
    _hasBeenDisplayed: true,
  });
  // The last words may be those of a row that has yet to come.
  for (const said of [[], history]) {
    const [kept] = finalizeAssistantOnQuotaFinished([{...waiting, content: 'Own'}], said);
    expect(kept).toMatchObject({content: 'Own'});
  }
  const card = {...waiting, status: 'completed', isLoadingText: false, products: [1]} as const;
  expect(finalizeAssistantOnQuotaFinished([last!, card], history)).toEqual([last, card]);
});
