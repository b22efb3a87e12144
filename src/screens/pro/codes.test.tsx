import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {membershipsIn} from '@dev-backend/pro/memberships';
import {accountsIn} from '@dev-backend/town/accounts';
import {changeWorld, getWorld} from '@dev-backend/world';
import {pressLast} from '@test/press';
import {openPage, openProLanding, shownPage} from '@test/proApp';
import {sentTo} from '@test/requests';

import {rootNavigationRef} from '@/navigation/rootReference';
import {selectProType, updateAuthToken} from '@/store/auth/authSlice';

const world = getWorld('default');

describe('codes', () => {
  it('says in the form what is wrong with a code, and redeems a good one', async () => {
    const store = await openProLanding(102);
    await pressLast(/^Choose your plan/);
    await pressLast('Enter Promo Code');
    const submit = async (code: string) => {
      fireEvent.changeText(screen.getByPlaceholderText('Code'), code);
      await pressLast('Submit Code');
    };
    fireEvent(await screen.findByLabelText('Code'), 'focus');
    await submit('x'.repeat(50));
    await screen.findByLabelText('Please enter a valid code');
    await submit('PROOLD');
    await screen.findByLabelText('The code is unknown or has expired.');
    faultsIn(world).push({path: 'customer/rpro/subscribe/code', answer: 'none'});
    await submit('PRO30');
    await screen.findByLabelText('Check your internet connection');
    await submit(' \u2066PRO30\u2069 ');

    await screen.findByText('30 days of Pro are yours');
    expect(sentTo('subscribe/code').map(({voucher_code}) => voucher_code)).toEqual([
      'PROOLD',
      'PRO30',
    ]);
    await pressLast('Close');
    await waitFor(() => expect(shownPage()).toBe('Bottom'));
    expect(selectProType(store.getState())).toBe('single');
  });

  it("redeems a guest's voucher after that sign-in, and after no later one", async () => {
    changeWorld(world, {proVouchers: {guest: 'PRO30'}});
    const store = await openProLanding();
    const leaveSignIn = (token: string | null) => {
      expect(shownPage()).toBe('Auth');
      act(() => void store.dispatch(updateAuthToken(token)));
      act(() => rootNavigationRef.goBack());
    };
    await pressLast(/^Redeem/);
    leaveSignIn(null);
    openPage('Auth');
    leaveSignIn('t-101');
    act(() => void store.dispatch(updateAuthToken(null)));
    await pressLast(/^Redeem/);
    leaveSignIn('t-102');

    await screen.findByText('30 days of Pro are yours');
    expect(sentTo('subscribe/code')).toMatchObject([{voucher_code: 'PRO30', referrer: 'login'}]);
    expect(Object.keys(membershipsIn(world))).toContain('102');
  });

  it('finds the membership that a code has granted without an answer', async () => {
    changeWorld(world, {proVouchers: {102: 'PRO30'}});
    const store = await openProLanding(102);
    await screen.findByRole('button', {name: /^Redeem/});
    faultsIn(world).push({path: 'customer/rpro/subscribe/code', answer: 'none'});
    accountsIn(world)[102]!.pro = {type: 'single', savings: 0};
    await pressLast(/^Redeem/);

    await screen.findByText('Congratulations');
    expect(selectProType(store.getState())).toBe('single');
  });

  it('closes the landing and explains a refused voucher', async () => {
    changeWorld(world, {proVouchers: {102: 'PROOLD'}});
    await openProLanding(102);
    await pressLast(/^Redeem/);

    await screen.findByRole('button', {name: 'Contact us'});
    expect(screen.getByText('This code does not work')).toBeOnTheScreen();
    expect(shownPage()).toBe('Bottom');
  });
});
