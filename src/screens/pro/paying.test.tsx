import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {balancesIn, cardsIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {pagePaymentsIn} from '@dev-backend/payments/charge';
import {membershipsIn} from '@dev-backend/pro/memberships';
import {accountsIn} from '@dev-backend/town/accounts';
import {getWorld} from '@dev-backend/world';
import {answerWith} from '@test/answerWith';
import {holdAnswer} from '@test/holdAnswer';
import {pressLast} from '@test/press';
import {openPage, openProApp, openProLanding, shownPage} from '@test/proApp';
import {sentTo} from '@test/requests';

import {planVerify} from '@/records/routes/pro';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectProType} from '@/store/auth/authSlice';
import {movaroProConfigAction} from '@/store/proSubscription/proSubscriptionRequests';

const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const record = jest.spyOn(AnalyticService, 'recordEvent');
const purchases = () => record.mock.calls.filter(([name]) => name === 'pro_movaro_pro_subscribe');
const told = (words: RegExp) => waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(words));
const payButton = () => screen.getByTestId('pay_button');

beforeEach(() => {
  alert.mockClear();
  record.mockClear();
});

async function checkOutFamilyPlan() {
  const store = await openProLanding(102);
  await pressLast(/^Choose your plan/);
  await pressLast('Family', 'tab');
  await pressLast(/Family yearly/, 'radio');
  await pressLast(/^Select payment method/);
  await screen.findByTestId('pay_button');
  return store;
}

async function agreeAndPay() {
  await pressLast(/I agree/, 'checkbox');
  fireEvent.press(payButton());
}

it('tells the kinds of plans apart where the answer has no words for them', async () => {
  const plans = [1, 2, 3].map(id => ({id, items: [{id: id * 10, name: `Plan ${id}`}]}));
  const {stop} = answerWith({'customer/configs': {data: {plans}}});
  await openProLanding(102);
  await pressLast(/^Choose your plan/);
  await pressLast('Family', 'tab');
  await screen.findByRole('radio', {name: /^Plan 2/});
  await pressLast('Just me', 'tab');
  await screen.findByRole('radio', {name: /^Plan 1/});
  await pressLast('Plan 3', 'tab');
  stop();
});

describe('paying', () => {
  it('buys the plan that was verified, with wallet and card, after the agreement', async () => {
    const store = await checkOutFamilyPlan();
    // As an invitation link does; it selects the first plan again.
    await act(() => store.dispatch(movaroProConfigAction({inv: 'FAM124'})));
    await pressLast(/from Wallet/, 'switch');
    expect(screen.getByRole('button', {name: 'Pay QAR 98.50'})).toBeDisabled();
    await agreeAndPay();

    await screen.findByText('Welcome to Pro');
    expect(sentTo('rpro/subscribe')).toEqual([
      expect.objectContaining({
        subscription_id: 22,
        payment_type: 5,
        token_id: 1,
        provider: 'OP_CS',
        newCard: false,
        save_card: true,
        master_card: true,
        cardToken: '',
        card_number: '',
        upgrade: false,
        changeCard: false,
      }),
    ]);
    expect(balancesIn(world)[102]).toBe(0);
    await pressLast('Home');
    await waitFor(() => expect(selectProType(store.getState())).toBe('family'));
    expect(shownPage()).toBe('Bottom');
    expect(purchases()).toHaveLength(1);
  });

  it('offers no wallet that could pay all, and asks for an older card again', async () => {
    balancesIn(world)[102] = 500;
    cardsIn(world)[102] = cardsIn(world)[102]!.slice(-1);
    await checkOutFamilyPlan();
    expect(screen.queryByRole('switch')).toBeNull();
    await agreeAndPay();

    await told(/safer way/);
    expect(sentTo('rpro/subscribe')).toEqual([]);
  });

  it('finds the membership that an unanswered request has bought', async () => {
    await checkOutFamilyPlan();
    faultsIn(world).push({path: 'customer/rpro/subscribe', answer: 'none'});
    accountsIn(world)[102]!.pro = {type: 'family', savings: 0};
    await agreeAndPay();

    await screen.findByText('Congratulations');
    expect(purchases()).toHaveLength(1);
  });

  async function payInDoubt() {
    await checkOutFamilyPlan();
    faultsIn(world).push(
      {path: 'customer/rpro/subscribe', answer: 'none'},
      {path: 'customer/rpro/subscription', status: 500, times: 'always'},
    );
    await agreeAndPay();
    await screen.findByRole('button', {name: 'See my membership'});
  }

  it('shows the membership, and not the plans, to whoever wants to see if it was paid', async () => {
    await payInDoubt();
    await pressLast('See my membership');
    await waitFor(() => expect(shownPage()).toBe('PRO_SUBSCRIPTION_DETAILS'));
  });

  it('sends nothing more while nobody can tell whether the first request was paid', async () => {
    await payInDoubt();
    expect(membershipsIn(world)[102]).toBeUndefined();
    faultsIn(world).length = 0;
    await pressLast('Pay again');
    await screen.findByText('Welcome to Pro');
  });

  it.each(['at once', 'late', 'after a silence'])(
    'believes a success link once the back end confirms it, %s',
    async moment => {
      await checkOutFamilyPlan();
      await pressLast(/0019/, 'radio');
      await agreeAndPay();
      const page = await waitFor(
        () =>
          screen.UNSAFE_getByType('WebView' as never).props as {
            onShouldStartLoadWithRequest: (request: {url: string}) => boolean;
          },
      );
      const settle = () => pagePaymentsIn(world)[0]?.settle();
      if (moment === 'at once') {
        settle();
      } else if (moment === 'after a silence') {
        faultsIn(world).push({path: 'customer/rpro/subscription', answer: 'none', times: 2});
      }
      const follow = () =>
        page.onShouldStartLoadWithRequest({url: 'kelvadi://?transaction_id=70001'});
      await act(async () => [1, 2].forEach(follow));
      if (moment !== 'at once') {
        await screen.findByText('Checking your payment');
        expect(screen.queryByText('Congratulations')).toBeNull();
        settle();
      }

      await screen.findByText('Congratulations');
      expect(purchases()).toHaveLength(1);
      expect(sentTo('rpro/subscribe')).toHaveLength(1);
      // As another page for it would, which is paid late.
      expect(settle()).toBe(false);
    },
  );

  it('opens no checkout for a plan that was given up during its check', async () => {
    await openProLanding(102);
    await pressLast(/^Choose your plan/);
    await pressLast('Family', 'tab');
    await pressLast(/Family yearly/, 'radio');
    const held = holdAnswer(planVerify.path);
    await pressLast(/^Select payment method/);
    await held.isAnswered();
    await pressLast(/Family monthly/, 'radio');
    await held.release();
    expect(screen.queryByTestId('pay_button')).toBeNull();
    await pressLast(/^Select payment method/);
    await screen.findByTestId('pay_button');
    expect(sentTo(planVerify.path)).toMatchObject([{subscription_id: 22}, {subscription_id: 21}]);
  });

  it('upgrades only to a family plan that the member has marked', async () => {
    await openProApp(121);
    openPage('MOVARO_PRO', {screen: 'PRO_SUBSCRIPTION_DETAILS'});
    await pressLast('Upgrade Plan');
    expect(await screen.findByRole('button', {name: 'Select payment method'})).toBeDisabled();
    await pressLast(/Family monthly/, 'radio');
    cardsIn(world)[121] = cardsIn(world)[122]!;
    await pressLast('Select payment method');
    // 35, less 24 of 30 days at 15.
    await screen.findByRole('button', {name: 'Pay QAR 23.00'});
    await agreeAndPay();

    await screen.findByText('Welcome to Pro');
    expect(sentTo('rpro/subscribe')).toMatchObject([{subscription_id: 21, upgrade: true}]);
    expect(membershipsIn(world)[121]?.planId).toBe(21);
  });
});
