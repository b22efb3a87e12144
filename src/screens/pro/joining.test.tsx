import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {balancesIn, cardsIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {pagePaymentsIn} from '@dev-backend/payments/charge';
import {membershipsIn} from '@dev-backend/pro/memberships';
import {accountsIn} from '@dev-backend/town/accounts';
import {changeWorld, getWorld} from '@dev-backend/world';
import {openPage, openProApp, press, shownPage} from '@test/proApp';
import {sentTo} from '@test/requests';

import {rootNavigationRef} from '@/navigation/rootReference';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectProType, updateAuthToken} from '@/store/auth/authSlice';
import {movaroProConfigAction} from '@/store/proSubscription/proSubscriptionRequests';

jest.mock('react-native-webview', () => ({WebView: 'WebView'}));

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

async function openLanding(customer?: number) {
  const store = await openProApp(customer);
  openPage('MOVARO_PRO');
  return store;
}

async function checkOutFamilyPlan() {
  const store = await openLanding(102);
  await press(/^Choose your plan/);
  await press('Family', 'tab');
  await press(/Family yearly/, 'radio');
  await press(/^Select payment method/);
  await screen.findByTestId('pay_button');
  return store;
}

async function agreeAndPay() {
  await press(/I agree/, 'checkbox');
  fireEvent.press(payButton());
}

describe('paying', () => {
  it('buys the plan that was verified, with wallet and card, after the agreement', async () => {
    const store = await checkOutFamilyPlan();
    // As an invitation link does; it selects the first plan again.
    await act(() => store.dispatch(movaroProConfigAction({inv: 'FAM124'})));
    await press(/from Wallet/, 'switch');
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
    await press('Home');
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

  it('sends nothing more while nobody can tell whether the first request was paid', async () => {
    await checkOutFamilyPlan();
    faultsIn(world).push(
      {path: 'customer/rpro/subscribe', answer: 'none'},
      {path: 'customer/rpro/subscription', status: 500, times: 'always'},
    );
    await agreeAndPay();
    await screen.findByRole('button', {name: 'See my membership'});

    expect(membershipsIn(world)[102]).toBeUndefined();
    faultsIn(world).length = 0;
    await press('Pay again');
    await screen.findByText('Welcome to Pro');
  });

  it.each(['at once', 'late', 'after a silence'])(
    'believes a success link once the back end confirms it, %s',
    async moment => {
      await checkOutFamilyPlan();
      await press(/0019/, 'radio');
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
    },
  );

  it('upgrades only to a family plan that the member has marked', async () => {
    await openProApp(121);
    openPage('MOVARO_PRO', {screen: 'PRO_SUBSCRIPTION_DETAILS'});
    await press('Upgrade Plan');
    expect(await screen.findByRole('button', {name: 'Select payment method'})).toBeDisabled();
    await press(/Family monthly/, 'radio');
    cardsIn(world)[121] = cardsIn(world)[122]!;
    await press('Select payment method');
    // 35, less 24 of 30 days at 15.
    await screen.findByRole('button', {name: 'Pay QAR 23.00'});
    await agreeAndPay();

    await screen.findByText('Welcome to Pro');
    expect(sentTo('rpro/subscribe')).toMatchObject([{subscription_id: 21, upgrade: true}]);
    expect(membershipsIn(world)[121]?.planId).toBe(21);
  });
});

describe('codes', () => {
  it('says in the form what is wrong with a code, and redeems a good one', async () => {
    const store = await openLanding(102);
    await press(/^Choose your plan/);
    await press('Enter Promo Code');
    const submit = async (code: string) => {
      fireEvent.changeText(screen.getByPlaceholderText('Code'), code);
      await press('Submit Code');
    };
    fireEvent(await screen.findByLabelText('Code'), 'focus');
    await submit('x'.repeat(50));
    await screen.findByLabelText('Please enter a valid code');
    await submit('PROOLD');
    await screen.findByLabelText('The code is unknown or has expired.');
    faultsIn(world).push({path: 'customer/rpro/subscribe/code', answer: 'none'});
    await submit('PRO30');
    await screen.findByLabelText('Check your internet connection');
    await submit(' PRO30 ');

    await screen.findByText('30 days of Pro are yours');
    expect(sentTo('subscribe/code').map(({voucher_code}) => voucher_code)).toEqual([
      'PROOLD',
      'PRO30',
    ]);
    await press('Close');
    await waitFor(() => expect(shownPage()).toBe('Bottom'));
    expect(selectProType(store.getState())).toBe('single');
  });

  it("redeems a guest's voucher after that sign-in, and after no later one", async () => {
    changeWorld(world, {proVouchers: {guest: 'PRO30'}});
    const store = await openLanding();
    const leaveSignIn = (token: string | null) => {
      expect(shownPage()).toBe('Auth');
      act(() => void store.dispatch(updateAuthToken(token)));
      act(() => rootNavigationRef.goBack());
    };
    await press(/^Redeem/);
    leaveSignIn(null);
    openPage('Auth');
    leaveSignIn('t-101');
    act(() => void store.dispatch(updateAuthToken(null)));
    await press(/^Redeem/);
    leaveSignIn('t-102');

    await screen.findByText('30 days of Pro are yours');
    expect(sentTo('subscribe/code')).toMatchObject([{voucher_code: 'PRO30', referrer: 'login'}]);
    expect(Object.keys(membershipsIn(world))).toContain('102');
  });

  it('finds the membership that a code has granted without an answer', async () => {
    changeWorld(world, {proVouchers: {102: 'PRO30'}});
    const store = await openLanding(102);
    await screen.findByRole('button', {name: /^Redeem/});
    faultsIn(world).push({path: 'customer/rpro/subscribe/code', answer: 'none'});
    accountsIn(world)[102]!.pro = {type: 'single', savings: 0};
    await press(/^Redeem/);

    await screen.findByText('Congratulations');
    expect(selectProType(store.getState())).toBe('single');
  });

  it('closes the landing and explains a refused voucher', async () => {
    changeWorld(world, {proVouchers: {102: 'PROOLD'}});
    await openLanding(102);
    await press(/^Redeem/);

    await screen.findByRole('button', {name: 'Contact us'});
    expect(screen.getByText('This code does not work')).toBeOnTheScreen();
    expect(shownPage()).toBe('Bottom');
  });
});

describe('an invitation', () => {
  it('waits for the sign-in, and makes a family member', async () => {
    const store = await openProApp();
    openPage('ProViewModal', {inv: 'FAM124'});
    await press('Accept');
    expect(shownPage()).toBe('Auth');
    act(() => void store.dispatch(updateAuthToken('t-124')));
    act(() => rootNavigationRef.goBack());
    await press('Accept');
    await press('Got it');

    expect(shownPage()).toBe('Bottom');
    expect(selectProType(store.getState())).toBe('family');
    expect(membershipsIn(world)[122]?.members.at(-1)).toEqual({id: 124, name: 'Priya Menon'});
  });

  it.each([
    [124, 'NOBODY', 'This invitation has ended'],
    [121, 'FAM124', 'You are already a Pro member.'],
  ])('tells customer %d why %s is no use', async (customer, inv, reason) => {
    await openProApp(customer);
    openPage('ProViewModal', {inv});
    await screen.findByText(reason);
    await press('Got it');
    expect(shownPage()).toBe('Bottom');
  });
});

it("never shows one vendor's cashback for another", async () => {
  await openProApp(102);
  openPage('CashbackModal', {vendor_id: 1008});
  await screen.findByText(/3% back at/);
  await press('Close');
  faultsIn(world).push({path: 'customer/configs', status: 500});
  openPage('CashbackModal', {vendor_id: 1009});
  expect(screen.queryByText(/3% back at/)).toBeNull();
  await screen.findByRole('button', {name: 'Try again'});
  expect(screen.queryByText(/3% back at/)).toBeNull();

  await press('Join Pro');
  await screen.findByText('Free delivery, every day');
});
