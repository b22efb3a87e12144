import {act, screen} from '@testing-library/react-native';

import {membershipsIn} from '@dev-backend/pro/memberships';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {pressLast} from '@test/press';
import {openPage, openProApp, shownPage} from '@test/proApp';

import {rootNavigationRef} from '@/navigation/rootReference';
import {selectProType, updateAuthToken} from '@/store/auth/authSlice';

const world = getWorld('default');

describe('an invitation', () => {
  it('waits for the sign-in, and makes a family member', async () => {
    const store = await openProApp();
    openPage('ProViewModal', {inv: 'FAM124'});
    await pressLast('Accept');
    expect(shownPage()).toBe('Auth');
    act(() => void store.dispatch(updateAuthToken('t-124')));
    act(() => rootNavigationRef.goBack());
    await pressLast('Accept');
    await pressLast('Got it');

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
    await pressLast('Got it');
    expect(shownPage()).toBe('Bottom');
  });

  it('takes the place of one that has ended, and of its words', async () => {
    await openProApp(124);
    openPage('ProViewModal', {inv: 'NOBODY'});
    await screen.findByText('This invitation has ended');
    openPage('ProViewModal', {inv: 'FAM124'});
    expect(screen.queryByText('This invitation has ended')).toBeNull();
    const answer = holdAnswer('customer/rpro/subscription/members');
    await pressLast('Accept');
    await answer.isAnswered();
    // Whoever has accepted can't decline any more.
    expect(screen.getByRole('button', {name: 'Decline'})).toBeDisabled();
    await answer.release();
    await pressLast('Got it');
    expect(shownPage()).toBe('Bottom');
  });
});
