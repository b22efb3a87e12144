import {useRef} from 'react';

import {useCustomModal, useModalizeAlert} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import {useText} from '@/hooks/useText';
import type {Terms} from '@/records/common';
import type {Invitation, Member, ProDetails} from '@/records/pro';
import {Block} from '@/screens/pro/parts/Block';
import {recordOnDetails} from '@/screens/pro/proEvents';
import {reportIfOwnFault} from '@/services/reportError';

import {InviteView} from './InviteView';
import {MemberCard} from './rows';
import {useMemberRemoval} from './useMemberRemoval';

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
  const remove = useMemberRemoval();
  const {openModal} = useCustomModal();
  const {openAlert, closeAlert} = useModalizeAlert();
  // Whoever does not wait for one removal may be asked about the next member already.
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

  async function removeMemberHandler(member: Member) {
    recordOnDetails('pro_remove_member_confirm', {member_id: member.id, name: member.name});
    await remove(member);
    if (askedAbout.current === member.id) {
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

  const hasPlace = free_places === undefined || free_places > 0;
  const mayInvite = invitation !== undefined && hasPlace;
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
          subtitle={free_places ? `${text('pro_free_places', 'Free places')}: ${free_places}` : ''}
          ButtonType="invite"
          onPress={() => handleInvite(invitation)}
        />
      )}
    </Block>
  );
}
