import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {allowBaskets} from '@test/carts';
import {deferred} from '@test/deferred';
import {setOffline} from '@test/network';
import type {PageView} from '@test/paying';
import {renderOnScreen} from '@test/renderOnScreen';

import {rootNavigationRef} from '@/navigation/rootReference';
import type {Id} from '@/records/shape';

import {type Doubt, dropDoubt, keepDoubt, newDoubt, payerOf, settleDoubt, underWay} from './doubts';
import {BOOKING_RULES} from './hostRules';
import {PayButton} from './methods/PayButton';
import {NO_OFFER} from './offers';
import {CUSTOMERS} from './patience';
import {PaymentLayers} from './PaymentLayers';
import {availableCards} from './savedCards';
import {type Finding, Means, type Payment, type PaymentHost, type PaymentReply} from './types';
import {usePayment} from './usePayment';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const card = {id: 4, card_number: '1111', customer_name: 'Noor', token_version: 2};
const Stack = createStackNavigator();
const PAGE = {status: 'page', page: {uri: 'https://pay.example/1'}, id: 'boat-7'} as const;

/** A boat, say: the back end names the booking, and its page a transaction. */
function openHost(replies: PaymentReply[], parts: Partial<PaymentHost> = {}) {
  const sent: Payment[] = [];
  const onPaid = jest.fn();
  let finding: Finding = {status: 'unseen'};
  function Host() {
    const payment = usePayment({
      offer: {
        ...NO_OFFER,
        means: [Means.SAVED_CARD],
        cards: availableCards([{...card, dibsy_token: 'saved-4'}]),
      },
      bill: () => ({total: 90}),
      currency: 'QAR',
      rules: BOOKING_RULES,
      send: async paying => {
        sent.push(paying);
        return replies.shift() ?? {status: 'refused'};
      },
      lookup: {
        subjects: ['boat 7'],
        clue: () => ({}),
        find: async () => finding,
        list: {label: 'See my boats', open: () => {}},
      },
      onPaid,
      ...parts,
    });
    return (
      <>
        <PayButton payment={payment} label={payment.isInDoubt ? 'In doubt' : 'Pay'} />
        <PaymentLayers payment={payment} />
      </>
    );
  }
  const {store} = renderOnScreen(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="Checkout" component={Host} />
      <Stack.Screen name="Notice">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    {customer: 102},
  );
  const payInOtherTab = () => {
    const other = newDoubt({payer: payerOf(store.getState()), subjects: ['boat 7'], clue: {}});
    return act(() => settleDoubt({...other, id: 'boat-8'}, true));
  };
  return {store, sent, onPaid, payInOtherTab, shows: (next: Finding) => (finding = next)};
}

const pay = () => fireEvent.press(screen.getByTestId('pay_button'));
const payIsBack = () => waitFor(() => expect(screen.getByTestId('pay_button')).toBeEnabled());
async function follow(url: string) {
  const view = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
  await act(async () => void view.onShouldStartLoadWithRequest({url}));
}

it('hands a saved card’s token on, and a cancelled page’s booking to the next try', async () => {
  const {sent, onPaid, shows} = openHost([PAGE, PAGE]);
  pay();
  await follow('kelvadi://cancelled');
  await payIsBack();
  pay();
  await waitFor(() => expect(sent).toHaveLength(2));
  expect(sent).toMatchObject([
    {savedCardToken: 'saved-4', pendingId: undefined},
    {savedCardToken: 'saved-4', pendingId: 'boat-7'},
  ]);

  shows({status: 'paid', id: 'boat-7'});
  await follow('kelvadi://?transaction_id=99&ticket_url=https%3A%2F%2Fa.example%2Ft');
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
  expect(onPaid.mock.calls[0]).toMatchObject([
    'boat-7',
    {road: 'link', ticketUrl: 'https://a.example/t'},
  ]);
});

it('lets the host tell a refusal by its code', async () => {
  const tellFailure = jest.fn((_: string, {code}: {code?: string}) => code === 'slot_gone');
  openHost(
    [
      {status: 'refused', code: 'slot_gone'},
      {status: 'refused', code: 'x', message: 'No'},
    ],
    {
      tellFailure,
    },
  );
  alert.mockClear();
  pay();
  await waitFor(() => expect(tellFailure).toHaveBeenCalledTimes(1));
  await payIsBack();
  expect(alert).not.toHaveBeenCalled();
  pay();
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('No'));
});

it('leads to the sign-in when the session has ended, unless the host knows the refusal by its code', async () => {
  const tellFailure = jest.fn(() => true);
  const refusal = {status: 'refused', message: 'No.', httpStatus: 401} as const;
  const {store} = openHost([{...refusal, code: 'slot_gone'}, refusal], {tellFailure});
  alert.mockClear();
  pay();
  await waitFor(() => expect(tellFailure).toHaveBeenCalledTimes(1));
  await payIsBack();
  expect(alert).not.toHaveBeenCalled();

  pay();
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  await act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  expect(store.getState().auth.isLogin).toBe(false);
  expect(tellFailure).toHaveBeenCalledTimes(1);
});

it('asks the host again as the request leaves, and sends nothing for an ended reservation', async () => {
  const answers = [true, false];
  const {sent} = openHost([], {maySend: () => answers.shift() ?? false});
  pay();
  await waitFor(() => expect(answers).toEqual([]));
  await payIsBack();
  expect(sent).toEqual([]);
});

it('sends nothing without a network, and leaves nothing in doubt', async () => {
  const {sent, onPaid} = openHost([{status: 'paid'}]);
  setOffline(true);
  pay();
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/internet/));
  setOffline(false);
  await payIsBack();
  expect(sent).toEqual([]);
  pay();
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
});

it('takes a second payment on the same screen for a new one', async () => {
  const rules = {...BOOKING_RULES, paysAgain: true};
  const {sent, onPaid} = openHost([{status: 'paid'}, {status: 'paid'}], {rules});
  for (const times of [1, 2]) {
    pay();
    await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(times));
    await payIsBack();
  }
  expect(sent).toHaveLength(2);
});

async function payUnderAnotherPage() {
  const reply = deferred<PaymentReply>();
  const send = jest.fn(() => reply.promise);
  const {onPaid} = openHost([], {send});
  pay();
  await waitFor(() => expect(send).toHaveBeenCalled());
  act(() => rootNavigationRef.navigate('Notice' as never));
  await act(async () => reply.resolve({status: 'paid', id: 'boat-7'}));
  await waitFor(() => expect(onPaid.mock.lastCall).toMatchObject(['boat-7', {isWatched: false}]));
  await screen.findByText('Your last checkout went through.');
  act(() => rootNavigationRef.goBack());
  await payIsBack();
  return {send, onPaid};
}

it('leads on whoever comes back to a checkout that was paid under another page', async () => {
  const {send, onPaid} = await payUnderAnotherPage();
  pay();

  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(2));
  expect(onPaid.mock.lastCall).toMatchObject([
    'boat-7',
    {isWatched: true, earlier: {id: 'boat-7'}},
  ]);
  expect(send).toHaveBeenCalledTimes(1);
});

it('lets the same thing be bought again once its host has told of the first payment', async () => {
  const {send, onPaid} = await payUnderAnotherPage();
  onPaid.mock.lastCall?.[1].noteTold();
  pay();
  await waitFor(() => expect(send).toHaveBeenCalledTimes(2));
});

it('takes a page that came under another page for unpaid, and its booking up again', async () => {
  const reply = deferred<PaymentReply>();
  const send = jest.fn<Promise<PaymentReply>, [Payment]>(() => reply.promise);
  openHost([], {send});
  pay();
  await waitFor(() => expect(send).toHaveBeenCalled());
  act(() => rootNavigationRef.navigate('Notice' as never));
  await act(async () => reply.resolve(PAGE));
  act(() => rootNavigationRef.goBack());
  await payIsBack();
  pay();

  await waitFor(() => expect(send.mock.calls[1]).toMatchObject([{pendingId: 'boat-7'}]));
});

it('says that a payment is in doubt until it is certain', async () => {
  const {shows, onPaid} = openHost([]);
  pay();
  await screen.findByText('Checking your payment');
  const label = () => screen.getByTestId('pay_button', {includeHiddenElements: true});
  expect(label()).toHaveTextContent('In doubt');
  shows({status: 'paid'});
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
  expect(label()).toHaveTextContent('Pay');
});

it('lets the customer decide also while the lookup hangs', async () => {
  const lookup = {
    subjects: ['boat 7'],
    clue: () => ({}),
    find: () => new Promise<never>(() => {}),
    list: {label: 'See my boats', open: jest.fn()},
  };
  openHost([], {lookup});
  pay();
  fireEvent.press(await screen.findByRole('button', {name: 'See my boats'}));
  await payIsBack();
  expect(lookup.list.open).toHaveBeenCalledTimes(1);
});

it('leaves before a slow list of bookings, whose new rows may then be its own', async () => {
  const late = deferred<Id[]>();
  const find = jest.fn<Promise<Finding>, [Doubt]>(async () => ({status: 'paid', id: 'boat-7'}));
  const lookup = {
    subjects: ['boat 7'],
    before: () => ({atOpening: [1], now: late.promise, stop: () => {}}),
    clue: (_: Payment, earlier?: Id[]) => ({earlier}),
    find,
    list: {label: 'See my boats', open: () => {}},
  };
  const {sent} = openHost([], {lookup});
  pay();
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(find).not.toHaveBeenCalled();
  await act(async () => late.resolve([2, 1]));
  await waitFor(() => expect(find).toHaveBeenCalled());
  expect(find.mock.calls[0]?.[0]).toMatchObject({clue: {earlier: [1]}, unsure: [2, 1]});
});

it('gives the back end a minute after the page’s "paid", however long the customer was on it', async () => {
  const {onPaid, shows} = openHost([PAGE]);
  pay();
  await waitFor(() => screen.UNSAFE_getByType('WebView' as never));
  await act(() => new Promise(resume => setTimeout(resume, CUSTOMERS)));
  await follow('kelvadi://?transaction_id=99');
  await screen.findByText('Checking your payment');
  expect(screen.queryByRole('button', {name: 'Pay again'})).toBeNull();
  shows({status: 'paid', id: 'boat-7'});
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
});

it.each(['answer', 'list'])('charges once if a late %s shows the first try as paid', async by => {
  const first = deferred<PaymentReply>();
  const sent: Payment[] = [];
  const confirm = jest.fn(async () => true);
  const {onPaid, shows} = openHost([], {
    confirm,
    send: async paying => {
      sent.push(paying);
      return first.promise;
    },
  });
  pay();
  const again = await screen.findByRole('button', {name: 'Pay again'});
  // The customer thinks better of it, as with a card sheet that is closed.
  confirm.mockResolvedValueOnce(false);
  fireEvent.press(again);
  await payIsBack();
  const paid = {status: 'paid', id: 'boat-7'} as const;
  await act(async () => (by === 'list' ? shows(paid) : first.resolve(paid)));
  pay();
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
  expect(onPaid.mock.calls[0]).toMatchObject(['boat-7', {earlier: {subjects: ['boat 7']}}]);
  expect(sent).toHaveLength(1);
});

it('takes "Pay again" for a word about the last try alone, and is seen to look for it', async () => {
  const find = jest.fn<Promise<Finding>, []>(async () => ({status: 'unseen'}));
  const list = {label: 'See my boats', open: () => {}};
  const lookup = {subjects: ['boat 7'], clue: () => ({}), find, list};
  const replies = [{status: 'refused'}, {status: 'refused', message: 'No money'}] as const;
  const {store, sent} = openHost([...replies], {lookup});
  const about = {payer: payerOf(store.getState()), subjects: ['boat 7'], clue: {}};
  await act(() => keepDoubt({...newDoubt(about), openUntil: 0}));
  pay();
  fireEvent.press(await screen.findByRole('button', {name: 'Pay again'}));
  await waitFor(() => expect(sent).toHaveLength(2));
  await payIsBack();

  find.mockReset().mockReturnValue(new Promise(() => {}));
  pay();
  await waitFor(() => expect(find).toHaveBeenCalledTimes(1));
  expect(screen.getByText(/^Please wait/)).toBeOnTheScreen();
  await screen.findByText('Checking your payment');
  expect(sent).toHaveLength(2);
});

it('sends nothing if another tab has paid while this one was still checking', async () => {
  const checked = deferred<boolean>();
  const confirm = jest.fn(() => checked.promise);
  const {sent, onPaid, payInOtherTab} = openHost([{status: 'paid'}], {confirm});
  pay();
  await waitFor(() => expect(confirm).toHaveBeenCalled());
  await payInOtherTab();
  await act(async () => checked.resolve(true));
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
  expect([sent.length, onPaid.mock.calls[0][0]]).toEqual([0, 'boat-8']);
});

it('does not call a payment unmade because another try at the same thing was paid', async () => {
  const {onPaid, payInOtherTab} = openHost([]);
  pay();
  await screen.findByText('Checking your payment');
  await payInOtherTab();
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
});

it('does not take what was paid for before for a try that was refused since', async () => {
  const {store, onPaid} = openHost([{status: 'paid', id: 'boat-7'}]);
  const about = {payer: payerOf(store.getState()), subjects: ['boat 7'], clue: {}};
  const refused = newDoubt(about);
  const before = refused.sentAt - 1000;
  underWay.add(refused.sentAt);
  await act(async () => {
    await settleDoubt({...refused, sentAt: before, paidAt: before, id: 'boat-6'}, true);
    await keepDoubt(refused);
  });
  pay();
  await screen.findByText('Checking your payment');
  await act(() => dropDoubt(refused));
  await waitFor(() => expect(onPaid.mock.calls).toMatchObject([['boat-7', {earlier: undefined}]]));
});

it('finds a payment whose page was closed, though another try was refused before it went through', async () => {
  const {store, sent, shows, onPaid} = openHost([{status: 'refused', message: 'No money'}]);
  const about = {payer: payerOf(store.getState()), subjects: ['boat 7'], clue: {}};
  await act(() => keepDoubt({...newDoubt(about), openUntil: 0}));
  pay();
  await waitFor(() => expect(sent).toHaveLength(1));
  await payIsBack();
  shows({status: 'paid', id: 'boat-7'});
  pay();
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
  expect(sent).toHaveLength(1);
});

it('asks once whether to pay again, however many tries were left before', async () => {
  const find = () => Promise.reject(new Error('No list'));
  const list = {label: 'See my boats', open: () => {}};
  const lookup = {subjects: ['boat 7'], clue: () => ({}), find, list};
  const {store, onPaid} = openHost([{status: 'paid', id: 'boat-9'}], {lookup});
  const about = {payer: payerOf(store.getState()), subjects: ['boat 7'], clue: {}};
  for (const minutes of [9, 5]) {
    const left = {...newDoubt(about), openUntil: 0};
    await act(() => keepDoubt({...left, sentAt: left.sentAt - minutes * 60_000}));
  }
  pay();
  fireEvent.press(await screen.findByRole('button', {name: 'Pay again'}));
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
});

it('does not charge again without a word for what the operator’s page has called paid', async () => {
  const {store, sent, shows, onPaid} = openHost([]);
  const about = {payer: payerOf(store.getState()), subjects: ['boat 7'], clue: {}};
  await act(() => keepDoubt({...newDoubt(about), openUntil: 0, saidPaid: true}));
  pay();
  await screen.findByText('Checking your payment');
  expect(sent).toEqual([]);
  shows({status: 'paid', id: 'boat-7'});
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
});

it.each([
  ['the operator’s own page', 'https://pay.example/response.php', true],
  ['any other page', 'https://bank.example/response.php', undefined],
])('believes no "paid" of %s, and keeps it in mind accordingly', async (_page, url, saidPaid) => {
  const find = jest.fn<Promise<Finding>, [Doubt]>(async () => ({status: 'unseen'}));
  const list = {label: 'See my boats', open: () => {}};
  const lookup = {subjects: ['boat 7'], clue: () => ({}), find, list};
  const {store, onPaid} = openHost([PAGE], {lookup});
  await act(() => allowBaskets(store, {payment_url_part: 'https://pay.example'}));
  pay();
  const view = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
  act(() => view.onNavigationStateChange({url}));
  await follow('kelvadi://?transaction_id=99');
  await screen.findByText('Checking your payment');
  expect(find.mock.lastCall?.[0].saidPaid).toBe(saidPaid);
  expect(onPaid).not.toHaveBeenCalled();
  find.mockResolvedValue({status: 'paid'});
  await waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1));
});
