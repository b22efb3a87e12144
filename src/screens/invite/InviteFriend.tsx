import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {preloadPictures} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectInvite} from '@/store/invite/inviteSlice';
import {setInviteFriendModalAction} from '@/store/modal/modalSlice';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import {InviteInfo} from './InviteInfo';

/** The sheet that explains inviting. */
export function InviteFriend() {
  const text = useText();
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(state => state.modal.inviteFriendModal);
  const isFocused = useIsFocused();
  const pages = useAppSelector(state => selectInvite(state).invite_data?.data?.onBoarding);
  useEffect(() => {
    if (isWanted && pages) {
      // A page is nothing but its picture.
      preloadPictures(pages.map(({image}) => image));
    }
  }, [isWanted, pages]);

  const close = () => {
    haptic('impactLight');
    dispatch(setInviteFriendModalAction({inviteFriendModal: false}));
  };
  return (
    <Sheet
      isOpen={isWanted && isFocused && Boolean(pages?.length)}
      label={text('invite_friend', 'Invite a friend')}
      height={SCREEN_HEIGHT}
      handle="none"
      onClose={close}>
      <InviteInfo onClose={close} />
    </Sheet>
  );
}
