import {useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {deleteAddressAction, deleteGCCAddressAction} from '@/store/addresses/addressRequests';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

/** Takes an address off the list. The delivery place stays, even when it was this one. */
export function useDeleteAddress() {
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const language_id = useAppSelector(state => state.app.languageId);

  return async (address: ListedAddress) => {
    haptic('impactLight');
    const request = 'latitude' in address ? deleteAddressAction : deleteGCCAddressAction;
    const answer = await dispatch(request({address_id: address.id, language_id}));
    if ('error' in answer) {
      openSnackbar({title: answer.error.message, variant: 'error'});
    }
  };
}
