/*
 * These tests check the plain rules behind a call through inputs and expected results, without a
 * connection or a screen. They cover how an offer is tuned, which queued card goes with a
 * sentence, how payloads are joined, and how tool names, arguments and results are read. Two of
 * them rely on functions changing their arguments in place, so the queue and the row are looked at
 * after the call. The last one replaces the clock, because the levels depend on time.
 */
import {
  mergeComponentPayloadIntoTargetAccumulating,
  takeMatchingComponentFromQueue,
} from './componentQueue';
import {createLevels} from './levels';
import {tuneOpusInSdp} from './opus';
import {
  isProductSearchToolName,
  parseToolArgumentsForSearchHint,
  readToolResult,
} from './toolCalls';

const OPUS = 'a=rtpmap:111 opus/48000/2';
/**
 * The order counts: parameters the offer lacks are added in this order behind those it has.
 */
const SPEECH =
  'stereo=0;sprop-stereo=0;useinbandfec=1;usedtx=0;maxaveragebitrate=48000;maxplaybackrate=48000;cbr=0';

// An offer without the codec comes back untouched, even its bare line feeds; a tuned one is joined
// with CRLF. The bandwidth line is added only if there is none. A parameter already present is
// changed where it stands, and one without a value, such as `bare`, is kept.
it.each([
  ['without the codec', 'm=audio 9\na=rtpmap:0 PCMU/8000', 'm=audio 9\na=rtpmap:0 PCMU/8000'],
  [
    'without a format',
    `m=audio 9\nc=IN IP4 0.0.0.0\n${OPUS}\na=mid:0`,
    `m=audio 9\r\nc=IN IP4 0.0.0.0\r\nb=AS:64\r\n${OPUS}\r\na=fmtp:111 ${SPEECH}\r\na=mid:0`,
  ],
  [
    'with a format and a bandwidth',
    `m=audio 9\r\nb=AS:30\r\n${OPUS}\r\na=fmtp:111 minptime=10;useinbandfec=0;bare`,
    `m=audio 9\r\nb=AS:30\r\n${OPUS}\r\na=fmtp:111 minptime=10;useinbandfec=1;bare;${SPEECH.replace('useinbandfec=1;', '')}`,
  ],
])('fits an offer %s to speech', (_, offer, tuned) => expect(tuneOpusInSdp(offer)).toBe(tuned));

// Taking the match at index 1 also moves the burger, which stood before it, behind the tea. The
// next sentence matches nothing and so gets the tea, now at the front.
it('takes the card that is spoken of, else the oldest', () => {
  const card = (search: string) => ({search_params: {search}});
  const queue = [card('burger'), card('Pizza Margherita'), card('tea')];
  expect(takeMatchingComponentFromQueue(queue, 'A pizza, then.')).toEqual(card('Pizza Margherita'));
  expect(queue).toEqual([card('tea'), card('burger')]);
  expect(takeMatchingComponentFromQueue(queue, 'Good evening')).toEqual(card('tea'));
});

// Product 2 is in both payloads and product 3 twice in the second, yet each appears once. Titles
// are joined, the row keeps its own id, and `hotels` is replaced instead of joined.
it('joins products of one answer, each once', () => {
  const product = (id: number) => ({vendor_id: 7, product_id: id});
  const row = {
    id: 'row',
    products: [product(1), product(2)],
    products_title: 'Burgers',
    hotels: [1],
  };
  mergeComponentPayloadIntoTargetAccumulating(row, {
    id: 'card',
    products: [product(2), product(3), product(3)],
    products_title: 'Fries',
    hotels: [2],
  });
  expect(row).toEqual({
    id: 'row',
    products: [product(1), product(2), product(3)],
    products_title: 'Burgers · Fries',
    hotels: [2],
  });
});

it.each([
  ['{"q": " sushi "}', 'find', 'sushi'],
  ['{"q": "", "keywords": ["tea", "milk"]}', 'find', 'tea'],
  ['no json', 'search_grocery_items', 'search grocery items'],
  [undefined, undefined, undefined],
])('reads %s of %s as a search for %s', (given, name, hint) =>
  expect(parseToolArgumentsForSearchHint(given, name)).toBe(hint),
);

// `find_food_search` fits none of the fixed pairs and passes because it holds both "search" and
// "food". The words for cart and wallet rule a name out before anything else is looked at.
it.each([
  ['Search-Products', true],
  ['find_food_search', true],
  ['hotel_search', true],
  ['search_cart_items', false],
  ['wallet_search', false],
  [undefined, false],
])('tells that %s looks for products: %s', (name, is) =>
  expect(isProductSearchToolName(name)).toBe(is),
);

const products = {products: [{id: 1}]};
// Navigation gives no card even though its data has products, while the unknown command gives only
// a card, as its products decide the kind. A balance of 0 has to survive as a value.
it.each([
  ['a command that opens a page', {type: 'action', action: 'navigation', data: products}, true, {}],
  [
    'a command with its products',
    {type: 'action', action: 'add_to_cart', data: products, component_type: 'products'},
    true,
    products,
  ],
  [
    'an unknown command with a card',
    {type: 'action', action: 'wave', data: products},
    false,
    products,
  ],
  [
    'an empty wallet',
    {data: {component_type: 'wallet_balance', wallet_balance: 0}},
    false,
    {wallet_balance: 0},
  ],
  ['a page', {data: '<b>Sun</b>'}, false, {html_data: {html: '<b>Sun</b>'}}],
  ['flights', {component_type: 'flights', data: {flights: [1]}}, false, {flights: [1]}],
])('makes of %s what it is', (_, result, isCommand, fields) => {
  const {action, card} = readToolResult(result);
  expect(action !== undefined).toBe(isCommand);
  // Spreading turns a missing card into an empty object, which the matcher can take.
  expect({...card}).toMatchObject(fields);
});

it('moves the bars while somebody speaks, and lets them rest afterwards', () => {
  jest.useFakeTimers();
  const update = jest.fn((_levels: number[]) => {});
  const request = createLevels(update);
  // Counts the different heights in the latest update; 1 means that the bars are all alike.
  const heights = () => new Set(update.mock.lastCall?.[0]).size;
  request('speaking', false);
  jest.advanceTimersByTime(250);
  request('speaking', false);
  expect(update).toHaveBeenCalledTimes(2);
  expect(heights()).toBeGreaterThan(10);
  request('processing', false);
  jest.advanceTimersByTime(150);
  // All alike, and at the beginning of their breath again.
  expect(update).toHaveBeenLastCalledWith(Array(40).fill(0.3 + 0.15 * Math.sin(0.2)));
  // Listening in silence sets the flat level at once, without time passing, and leaves no timer
  // running.
  request('listening', false);
  expect(update).toHaveBeenLastCalledWith(Array(40).fill(0.02));
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
