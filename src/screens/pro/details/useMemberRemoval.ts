import {useRef} from 'react';

import {useSnackbar} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import type {Member} from '@/records/pro';
import {wordsOr} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {removeMemberAction} from '@/store/proSubscription/proSubscriptionRequests';

import {useMembershipChange} from './useMembershipChange';

/** Removes members one after another, and each only once, however soon the customer confirms the next. */
export function useMemberRemoval() {
  const text = useText();
  const dispatch = useAppDispatch();
  const change = useMembershipChange();
  const {openSnackbar} = useSnackbar();
  const underWay = useRef(Promise.resolve());
  const leaving = useRef(new Set<Member['id']>());

  function remove({id, name}: Member) {
    const removed = `${name || text('pro_member', 'Member')}  ${text('pro_member_removed_text', 'has been removed from your plan')}`;
    return change({
      request: () => dispatch(removeMemberAction({member_id: id, action: 'remove'})).unwrap(),
      isMade: details => details.members.every(member => member.id !== id),
      onDone: ({message_en}) =>
        openSnackbar({
          variant: 'delete',
          title: text('member_removed', 'Member removed'),
          message: message_en || removed,
        }),
      onFailed: message =>
        openSnackbar({
          variant: 'error',
          message: wordsOr(
            message,
            text('pro_remove_failed', 'Failed to remove member. Please try again.'),
          ),
        }),
    });
  }

  /** Resolves once no removal is under way. */
  return (member: Member) => {
    if (!leaving.current.has(member.id)) {
      leaving.current.add(member.id);
      underWay.current = underWay.current
        .then(() => remove(member))
        .finally(() => leaving.current.delete(member.id));
    }
    return underWay.current;
  };
}
