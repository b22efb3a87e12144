import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {balancesIn, cardsIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {pagePaymentsIn} from '@dev-backend/payments/charge';
import {membershipsIn} from '@dev-backend/pro/memberships';
import {getWorld} from '@dev-backend/world';
import {answerWith} from '@test/answerWith';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {giveUpEarly} from '@test/giveUpEarly';
import {holdAnswer} from '@test/holdAnswer';
import {leaveForAMinute} from '@test/leaveFor';
import {pressLast} from '@test/press';
import {openPage, openProApp} from '@test/proApp';
import {sentTo} from '@test/requests';

import {keepDoubt, newDoubt, payerOf} from '@/payment/doubts';
import {membersChange, paymentRetry} from '@/records/routes/pro';
import {Subject} from '@/screens/pro/checkout/standing';
import {ApiClient} from '@/services/api/ApiClient';
import {selectProType} from '@/store/auth/authSlice';

const world = getWorld('default');

async function openDetails(customer: number) {
  const store = await openProApp(customer);
  openPage('MOVARO_PRO', {screen: 'PRO_SUBSCRIPTION_DETAILS'});
  await screen.findByText('Your plan');
  return store;
}

it('cancels a young membership with a refund', async () => {
  const store = await openDetails(121);
  await pressLast('Unsubscribe');
  await pressLast('Proceed To Cancel');
  await screen.findByText('QAR 12');
  await pressLast('Cancel Membership');

  await screen.findByText('Your membership has been cancelled.');
  expect(screen.getByRole('button', {name: 'Join Pro'})).toBeOnTheScreen();
  expect(selectProType(store.getState())).toBeUndefined();
  expect(balancesIn(world)[121]).toBe(32);
});

it('has a way to cancel also where the card above names that action and does not offer it', async () => {
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    const data = String(answer.data).replace('"action":"upgrade"', '"action":"unsubscribe"');
    return {...answer, data};
  };
  await openDetails(121);
  expect(screen.getByRole('button', {name: 'Unsubscribe'})).toBeOnTheScreen();
  ApiClient.defaults.adapter = devBackendAdapter;
});

it('lets an older one run out, or go on after all', async () => {
  await openDetails(122);
  await pressLast('Unsubscribe');
  await pressLast('Proceed To Cancel');
  await screen.findByText(/Nothing is refunded/);
  expect(screen.queryByText('Goes back to your wallet')).toBeNull();
  await pressLast('Cancel Membership');
  await screen.findByText('Ends on');

  await pressLast('Keep Pro');
  await screen.findByText('Next payment');
});

it('calls a paid renewal paid though the reload fails, and reloads again', async () => {
  cardsIn(world)[123]![0]!.outcome = 'paid';
  const store = await openDetails(123);
  faultsIn(world).push({path: 'customer/rpro/subscription', answer: 'none'});
  await pressLast('Retry Payment');
  await pressLast('Confirm');

  await screen.findByText('Your membership has been renewed.');
  expect(selectProType(store.getState())).toBe('single');
  await screen.findByText('Next payment', {}, {timeout: 15_000});
});

it('calls a renewal paid whose answer was lost', async () => {
  await openDetails(123);
  faultsIn(world).push({path: 'customer/rpro/subscribe/retry', answer: 'none'});
  membershipsIn(world)[123]!.hasFailedRenewal = false;
  await pressLast('Retry Payment');
  await pressLast('Confirm');

  await screen.findByText('Your payment has been processed successfully');
  expect(screen.queryByRole('button', {name: 'Retry Payment'})).toBeNull();
});

it('charges no renewal again, by whichever card, while the back end may still be at work', async () => {
  cardsIn(world)[123]!.push({...cardsIn(world)[122]![0]!, id: 2});
  cardsIn(world)[123]![0]!.outcome = 'paid';
  await openDetails(123);
  const work = giveUpEarly(paymentRetry.path);
  await pressLast('Retry Payment');
  await pressLast('Confirm');
  await screen.findByText(/may have been paid/);
  await pressLast('Close');
  await pressLast('Retry Payment');
  await pressLast('Confirm');
  await screen.findByText(/may have been paid/);
  await pressLast('Close');
  await pressLast(/^Change/);
  await pressLast(/1111/, 'radio');
  await pressLast(/I agree/, 'checkbox');
  await pressLast('Pay QAR 15.00');
  await screen.findByText('Checking your payment');
  await work.finish();

  await screen.findByText('Congratulations');
  expect(sentTo(paymentRetry.path)).toHaveLength(1);
  expect(sentTo('change/payment/checkout')).toEqual([]);
});

it('charges no renewal again that the payment page has called paid, however long ago', async () => {
  const store = await openDetails(123);
  const doubt = newDoubt({payer: payerOf(store.getState()), subjects: [Subject.RENEWAL], clue: {}});
  await keepDoubt({...doubt, sentAt: Date.now() - 60 * 60_000, saidPaid: true});
  await pressLast('Retry Payment');
  await pressLast('Confirm');
  await screen.findByText(/may have been paid/);
  expect(sentTo(paymentRetry.path)).toEqual([]);
});

it('leads from a declined renewal to another card, which settles it', async () => {
  cardsIn(world)[123]!.push({...cardsIn(world)[122]![0]!, id: 2});
  await openDetails(123);
  await pressLast('Retry Payment');
  await pressLast('Confirm');
  await pressLast('Change Method');
  await pressLast(/1111/, 'radio');
  await pressLast(/I agree/, 'checkbox');
  await pressLast('Pay QAR 15.00');

  await screen.findByText('Card changed');
  expect(sentTo('change/payment/checkout')).toMatchObject([{token_id: 2, changeCard: true}]);
  expect(membershipsIn(world)[123]).toMatchObject({hasFailedRenewal: false, means: {cardId: 2}});
});

it.each([
  ['the details name the new card', true],
  ['not while they name the old one', false],
])("believes a foreign page's link for a change of card when %s", async (_, isPaid) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  cardsIn(world)[122] = cardsIn(world)[102]!;
  await openDetails(122);
  await pressLast(/^Change/);
  await pressLast(/0019/, 'radio');
  await pressLast(/I agree/, 'checkbox');
  await pressLast('Use this card');
  const page = await waitFor(
    () =>
      screen.UNSAFE_getByType('WebView' as never).props as {
        onShouldStartLoadWithRequest: (request: {url: string}) => boolean;
      },
  );
  if (isPaid) {
    pagePaymentsIn(world)[0]?.settle();
  }
  await act(async () => page.onShouldStartLoadWithRequest({url: 'kelvadi://?transaction_id=1'}));

  await (isPaid
    ? screen.findByText('Congratulations')
    : waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/did not go through/)));
  expect(screen.queryByText('Congratulations') !== null).toBe(isPaid);
});

it.each([
  [122, ['Unsubscribe', 'Proceed To Cancel'], 'rpro/subscription', /^Failed to unsubscribe/],
  [123, ['Retry Payment', 'Confirm'], 'subscribe/retry', 'An error occurred while retrying.'],
  [122, ['Change'], 'change/payment/verify', /while retrying. Please try again later/],
  [122, ['Remove: Mona Nasser', 'Remove Member'], 'subscription/members', /^Failed to remove/],
])(
  'tells customer %d that %j has failed, when the back end says nothing',
  async (customer, buttons, path, words) => {
    await openDetails(customer);
    faultsIn(world).push({path, status: 400, message: ''});
    for (const name of buttons) {
      await pressLast(name);
    }
    await screen.findAllByText(words);
  },
);

it('shows who has joined while the customer was in the chat with them, and a failure hides nobody', async () => {
  await openDetails(122);
  membershipsIn(world)[122]!.members.push({id: 9003, name: 'Sara'});
  await leaveForAMinute();
  expect(screen.getByText('Your plan')).toBeOnTheScreen();
  await screen.findByRole('button', {name: 'Remove: Sara'});

  const asked = sentTo('rpro/subscription').length;
  faultsIn(world).push({path: 'customer/rpro/subscription', status: 500});
  await leaveForAMinute();
  await waitFor(() => expect(sentTo('rpro/subscription')).toHaveLength(asked + 1));
  expect(await screen.findByRole('button', {name: 'Remove: Sara'})).toBeOnTheScreen();
});

it('offers to invite only while the family has a free place', async () => {
  membershipsIn(world)[122]!.members.push({id: 9003, name: 'Sara'}, {id: 9004, name: 'Ali'});
  await openDetails(122);
  expect(screen.queryByRole('button', {name: 'Invite'})).toBeNull();
  await pressLast('Remove: Sara');
  await pressLast('Remove Member');

  await screen.findByText('Free places: 1');
  await waitFor(() => expect(screen.queryByRole('button', {name: 'Remove: Sara'})).toBeNull());
  expect(sentTo('members')).toMatchObject([{member_id: 9003, action: 'remove'}]);
});

it('offers to invite also where nobody counts the free places', async () => {
  const data = {pro_data: {pro_type: 'family'}, rows: [{title: 'Family'}], invitation: {}};
  const {stop} = answerWith({'rpro/subscription': {data}});
  await openDetails(122);
  await pressLast('Invite');
  stop();
  await screen.findByRole('button', {name: 'Share Invite URL'});
});

it('removes each member once whose turn comes while the first is still being removed', async () => {
  membershipsIn(world)[122]!.members.push({id: 9003, name: 'Sara'});
  await openDetails(122);
  const held = holdAnswer(membersChange.path);
  for (const name of ['Khalid Nasser', 'Khalid Nasser', 'Mona Nasser', 'Sara']) {
    await pressLast(`Remove: ${name}`);
    // `pressLast` would wait for the answer.
    fireEvent.press(await screen.findByRole('button', {name: 'Remove Member'}));
    await pressLast('Go back');
  }
  await held.release();
  await waitFor(() => expect(membershipsIn(world)[122]?.members).toEqual([]));
  expect(sentTo('members')).toHaveLength(3);
});
