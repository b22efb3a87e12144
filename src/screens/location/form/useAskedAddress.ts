import {useSnackbar} from '@/components/feedback';
import {useSend} from '@/hooks/useSend';
import {type AddressPick} from '@/screens/location/addressPurpose';
import {leaveAddressScreens} from '@/screens/location/shared/leaveAddressScreens';
import {completePearlRedeemAddressSelection} from '@/screens/location/shared/redemptionPick';
import {UpdateRewardAddressAction} from '@/store/home/rewardRequests';
import {useAppDispatch} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';

/**
 * Gives the function that hands a new address to the reward or redemption that asked for one, and
 * closes the address screens.
 */
export function useAskedAddress(pick: AddressPick) {
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const {send} = useSend();
  const leave = () => {
    dispatch(setMyAddressModalAction({isMyAddressModalOpen: false}));
    leaveAddressScreens();
  };
  // Also after a refusal: the address is saved, and staying in the form would only save it again.
  const leaveWith = (title: string | undefined, variant: 'success' | 'error') => {
    leave();
    if (title) {
      openSnackbar({title, variant});
    }
  };

  return async (address_id: number) => {
    if (pick.isMyAddressModalPearlRedeemOpen) {
      completePearlRedeemAddressSelection(address_id);
      leave();
      return;
    }
    await send({
      request: () =>
        dispatch(UpdateRewardAddressAction({reward_id: pick.reward_id ?? '', address_id})).unwrap(),
      onDone: ({message_en}) => leaveWith(message_en, 'success'),
      onFailed: message => leaveWith(message, 'error'),
    });
  };
}
