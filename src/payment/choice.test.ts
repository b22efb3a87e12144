import {seededPicker} from '@test/seededRandom';

import type {PaymentCode} from '@/constants/payment';
import {verifyReply} from '@/records/verify';
import {cents} from '@/utils/price/cents';

import {amountDue} from './amountDue';
import {chosen, hasMeans, settle, type Terms, withMeans, withWalletToggled} from './choice';
import {draftOf} from './draft';
import {ORDER_RULES} from './hostRules';
import {NO_OFFER, offerOfOrder} from './offers';
import {availableCards} from './savedCards';
import {type Bill, type Choice, Means, type PaymentOffer} from './types';

const {WALLET, CASH, SAVED_CARD, NEW_CARD, APPLE_PAY, GOOGLE_PAY, PAY_LATER, DEBIT_CARD} = Means;
const ALL = Object.values(Means);
const card = {customer_name: 'Noor', token_version: 2, card_number: '411111xxxxxx1111'};
const cards = availableCards({
  data: [{...card, id: 4, card_expiry_date: '02-2031'}],
  data2: [{...card, id: 1, expiry: 529}],
});

const termsOf = (bill: Bill, offer: Partial<PaymentOffer> = {}): Terms => ({
  rules: ORDER_RULES,
  bill: () => bill,
  offer: {...NO_OFFER, means: ALL, withWallet: ALL, cards, ...offer},
});

const tap = (choice: Choice, means: Means, terms: Terms) =>
  means === WALLET
    ? withWalletToggled(choice, terms)
    : withMeans(choice, means, means === SAVED_CARD ? 1 : undefined, terms);

function sent(taps: Means[], terms: Terms, later = terms) {
  const choice = taps.reduce((now, means) => tap(now, means, terms), settle(undefined, terms));
  const payment = draftOf(chosen(settle(choice, later), later), later);
  return payment && [payment.order_payment_mode, payment.shares.wallet, payment.shares.rest];
}

it('lists vault cards first, with their expiry', () => {
  expect(cards.map(({id, type, card_number, expiry}) => [id, type, card_number, expiry])).toEqual([
    [1, 'new', 'xxxx-1111', '05/29'],
    [4, 'old', 'xxxx-1111', '02/31'],
  ]);
});

it('has nothing to choose with an empty wallet and no saved card', () => {
  const bare = {means: [WALLET, SAVED_CARD], cards: [], balance: 0};
  expect(hasMeans(termsOf({total: 50}, bare))).toBe(false);
  expect(hasMeans(termsOf({total: 50}, {...bare, balance: 20}))).toBe(true);
  expect(hasMeans(termsOf({total: 50}, {...bare, cards}))).toBe(true);
});

it('adds in cents, and takes a cash courier that includes the goods alone', () => {
  const bill = {total: 45.1, tip: 0.2, donation: 1.005, express: 10};
  const aramex = {...bill, shipping: {provider: 'aramex', price: 70}};
  expect([amountDue(bill), amountDue(aramex), amountDue(aramex, 'cash')]).toEqual([
    5631, 12631, 7000,
  ]);
});

it.each<[string, number, Means[], number[] | undefined, Partial<PaymentOffer>]>([
  ['wallet and card', 20, [SAVED_CARD, WALLET], [5, 2000, 3000], {}],
  ['wallet and pay later', 20, [WALLET, PAY_LATER], [11, 2000, 3000], {}],
  ['a wallet that covers it, alone', 60, [CASH, WALLET], [3, 5000, 0], {}],
  ['Apple Pay in place of a wallet that covers it', 60, [WALLET, APPLE_PAY], [6, 0, 5000], {}],
  ['nothing where cash may not join the wallet', 20, [CASH, WALLET], undefined, {withWallet: []}],
  ['a saved card at the start', 20, [], [2, 0, 5000], {means: [CASH, SAVED_CARD, NEW_CARD]}],
])('sends 50 as %s', (_, balance, taps, expected, offer) => {
  expect(sent(taps, termsOf({total: 50}, {balance, ...offer}))).toEqual(expected);
});

it.each<[string, number, Means[], Bill, number[] | undefined, Partial<PaymentOffer>]>([
  [
    'a tip keeps wallet plus card',
    20,
    [SAVED_CARD, WALLET],
    {total: 50, tip: 1},
    [5, 2000, 3100],
    {},
  ],
  ['a tip beyond the balance drops the wallet', 52, [WALLET], {total: 50, tip: 5}, undefined, {}],
  [
    'a wallet no longer offered is no card',
    60,
    [WALLET],
    {total: 50},
    undefined,
    {means: [SAVED_CARD]},
  ],
  [
    'pay later no longer offered is no card',
    0,
    [PAY_LATER],
    {total: 50},
    undefined,
    {means: [SAVED_CARD]},
  ],
  [
    'a deleted card is no other card',
    0,
    [SAVED_CARD],
    {total: 50},
    undefined,
    {cards: cards.slice(1)},
  ],
  ['a lower total leaves the wallet alone', 40, [CASH, WALLET], {total: 30}, [3, 3000, 0], {}],
  ['a gift drops cash', 0, [CASH], {total: 50}, undefined, {means: [NEW_CARD]}],
  ['nothing due opens no phone wallet', 0, [APPLE_PAY], {total: 0}, [3, 0, 0], {}],
  ['a free gift is cash', 0, [NEW_CARD], {total: 0}, [1, 0, 0], {means: [NEW_CARD], isFree: true}],
])('after a new reply: %s', (_, balance, taps, bill, expected, offer) => {
  const before = termsOf({total: 50}, {balance});
  expect(sent(taps, before, termsOf(bill, {balance, ...offer}))).toEqual(expected);
});

it('saves the card that pays an order, unless the reply forbids it', () => {
  const typed = {
    card: {
      cardNumber: '4111111111111111',
      cardCVC: '123',
      cardExpiryMonth: '05',
      cardExpiryYear: '31',
    },
    brand: 'visa',
    isToBeSaved: true,
  };
  const isSaved = (more = {}) => {
    const reply = verifyReply.read({total_amount: 50, isOnOnlinePayment: 1, OP_CS: 1, ...more});
    const terms = termsOf({total: 50}, offerOfOrder(reply ?? null));
    return draftOf({means: NEW_CARD, wallet: false}, terms, typed)?.save_card;
  };
  expect([isSaved(), isSaved({isEnableSaveTheCard: false})]).toEqual([true, false]);
});

const CODES: Record<Means, number[]> = {
  [WALLET]: [3, 3],
  [CASH]: [1, 4],
  [SAVED_CARD]: [2, 5],
  [NEW_CARD]: [2, 5],
  [DEBIT_CARD]: [2, 5],
  [APPLE_PAY]: [6, 7],
  [GOOGLE_PAY]: [8, 9],
  [PAY_LATER]: [10, 11],
};

it('keeps code, shares and offer in step through any taps and replies', () => {
  const seen = new Set<PaymentCode>();
  for (let seed = 1; seed <= 300; seed += 1) {
    const pick = seededPicker(seed);
    const some = () => ALL.filter(() => pick([true, true, true, false]));
    const newTerms = () => {
      const bill = {total: pick([12.3, 45.1, 50, 99.99]), tip: pick([0, 0.2, 5])};
      const isShipped = pick([false, false, true]);
      const terms = termsOf(bill, {
        balance: pick([0, 20, 50, 52, 250.5]),
        means: some(),
        withWallet: some(),
      });
      const shipping = (kind: string) => ({provider: 'aramex', price: kind === 'cash' ? 40 : 30});
      const sum = cents(bill.total) + cents(bill.tip);
      return {
        ...terms,
        bill: (kind: string) => ({...bill, ...(isShipped && {shipping: shipping(kind)})}),
        dueBy: (means: Means) => (isShipped ? (means === CASH ? 4000 : sum + 3000) : sum),
      };
    };
    let terms = newTerms();
    let choice = settle(undefined, terms);
    for (let step = 0; step < 25; step += 1) {
      const next = pick([...terms.offer.means, WALLET, 'reply' as const]);
      terms = next === 'reply' ? newTerms() : terms;
      choice = settle(next === 'reply' ? choice : tap(choice, next, terms), terms);
      const payment = draftOf(choice, terms);
      if (!payment) {
        continue;
      }
      const {means, shares, order_payment_mode} = payment;
      const {offer} = terms;
      const due = terms.dueBy(means);
      const wallet = choice.wallet ? Math.min(due, cents(offer.balance)) : 0;
      seen.add(order_payment_mode);
      expect({
        seed,
        shares,
        code: order_payment_mode,
        isMarked: next === 'reply' || next === WALLET || next === means,
        isOffered: offer.means.includes(means),
        mayShare: means === WALLET || !choice.wallet || offer.withWallet.includes(means),
        hasRest: shares.rest > 0,
        isSettled: settle(choice, terms) === choice,
      }).toEqual({
        seed,
        shares: {due, wallet, rest: due - wallet},
        code: CODES[means][wallet > 0 ? 1 : 0],
        isMarked: true,
        isOffered: true,
        mayShare: true,
        hasRest: means !== WALLET,
        isSettled: true,
      });
    }
  }
  expect(seen.size).toBe(new Set(Object.values(CODES).flat()).size);
});
