import {useSnackbar} from '@/components/feedback';
import {UpdateRewardAddressAction} from '@/store/home/rewardRequests';
import {useAppDispatch} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';

import {type AddressPick, purposeOf} from './addressPurpose';
import {leaveAddressScreens} from './leaveAddressScreens';
import {completePearlRedeemAddressSelection} from './redemptionPick';

/**
 * Hands a new address to the reward or redemption that asked for one, and closes the address
 * screens. False if neither did: then it is an address for orders.
 */
export function useAskedAddress(pick: AddressPick) {
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const leave = () => {
    dispatch(setMyAddressModalAction({isMyAddressModalOpen: false}));
    leaveAddressScreens();
  };

  return async (address_id: number): Promise<boolean> => {
    const purpose = purposeOf(pick, {});
    if (purpose === 'redemption') {
      completePearlRedeemAddressSelection(address_id);
      leave();
      return true;
    }
    if (purpose !== 'reward') {
      return false;
    }
    const answer = await dispatch(
      UpdateRewardAddressAction({reward_id: pick.reward_id ?? '', address_id}),
    );
    const reply = UpdateRewardAddressAction.fulfilled.match(answer) ? answer.payload : undefined;
    // Refused or not, the address is saved: staying in the form would only save it once more.
    leave();
    openSnackbar({
      title: reply ? reply.message_en : 'error' in answer ? answer.error.message : '',
      variant: reply?.status === 200 ? 'success' : 'error',
    });
    return true;
  };
}
