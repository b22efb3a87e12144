import {useRef} from 'react';

import {useCustomModal, useModalizeAlert, useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import {useText} from '@/hooks/useText';
import type {Terms} from '@/records/common';
import type {Invitation, Member, ProDetails} from '@/records/pro';
import {Block} from '@/screens/pro/parts/Block';
import {recordOnDetails} from '@/screens/pro/proEvents';
import {wordsOr} from '@/services/api/errors';
import {reportIfOwnFault} from '@/services/reportError';
import {useAppDispatch} from '@/store/hooks';
import {removeMemberAction} from '@/store/proSubscription/proSubscriptionRequests';

import {InviteView} from './InviteView';
import {MemberCard} from './rows';
import {useMembershipChange} from './useMembershipChange';

function shareInvitation({title, content}: Terms) {
  recordOnDetails('pro_share_invitation_click');
  haptic('impactLight');
  if (content) {
    share(content, title).catch((error: unknown) => reportIfOwnFault('Sharing', error));
  }
}

/** The members of a family plan, and its free places. */
export function Members({details: {members, free_places, invitation}}: {details: ProDetails}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const change = useMembershipChange();
  const {openModal} = useCustomModal();
  const {openSnackbar} = useSnackbar();
  const {openAlert, closeAlert} = useModalizeAlert();
  // Whoever does not wait for one removal may be asked about the next member already, or about the same again.
  const underWay = useRef(Promise.resolve());
  const leaving = useRef(new Set<Member['id']>());
  const askedAbout = useRef<Member['id']>(undefined);

  function handleInvite(record: Invitation) {
    recordOnDetails('pro_invite_click');
    haptic('impactLight');
    openModal({
      title: text('share_pro_subscription', 'Share Pro Subscription'),
      children: <InviteView {...record} />,
      primaryButton: {
        label: text('share_invite_url', 'Share Invite URL'),
        variant: 'pro',
        icon: 'ri-share-box-fill',
        iconPosition: 'end',
        onPress: () => record.invite_message && shareInvitation(record.invite_message),
      },
    });
  }

  async function removeMemberHandler({id, name}: Member) {
    recordOnDetails('pro_remove_member_confirm', {member_id: id, name});
    const removed = `${name || text('pro_member', 'Member')}  ${text('pro_member_removed_text', 'has been removed from your plan')}`;
    const remove = () =>
      change({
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
    if (!leaving.current.has(id)) {
      leaving.current.add(id);
      underWay.current = underWay.current.then(remove).finally(() => leaving.current.delete(id));
    }
    await underWay.current;
    if (askedAbout.current === id) {
      closeAlert();
    }
  }

  function handleOnDelete(member: Member) {
    haptic('impactLight');
    askedAbout.current = member.id;
    openAlert({
      subtitle: member.title,
      message: member.description,
      primaryButton: {
        label: text('remove_member', 'Remove Member'),
        variant: 'pro',
        onPress: () => removeMemberHandler(member),
      },
      secondaryButton: {
        label: text('go_back', 'Go back'),
        onPress() {
          recordOnDetails('pro_remove_member_close', {member_id: member.id, name: member.name});
          closeAlert();
        },
      },
    });
  }

  const mayInvite = invitation !== undefined && free_places > 0;
  if (members.length === 0 && !mayInvite) {
    return null;
  }
  return (
    <Block title={text('pro_family', 'Your family')}>
      {members.map(member => (
        <MemberCard
          key={member.id}
          title={member.name}
          subtitle={text('pro_member', 'Member')}
          ButtonType="remove"
          onPress={() => handleOnDelete(member)}
        />
      ))}
      {mayInvite && (
        <MemberCard
          title={text('pro_add_member', 'Add a family member')}
          subtitle={`${text('pro_free_places', 'Free places')}: ${free_places}`}
          ButtonType="invite"
          onPress={() => handleInvite(invitation)}
        />
      )}
    </Block>
  );
}
