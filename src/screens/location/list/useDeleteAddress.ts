import {useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useSend} from '@/hooks/useSend';
import {isLocalAddress} from '@/records/address';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {deleteAddressAction, deleteGCCAddressAction} from '@/store/addresses/addressRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

/** Takes an address off the list. The delivery place stays, even when it was this one. */
export function useDeleteAddress() {
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const {send} = useSend();
  const language_id = useAppSelector(state => state.app.languageId);

  return (address: ListedAddress) => {
    haptic('impactLight');
    const remove = isLocalAddress(address) ? deleteAddressAction : deleteGCCAddressAction;
    return send({
      request: () => dispatch(remove({address_id: address.id, language_id})).unwrap(),
      onFailed: title => openSnackbar({title, variant: 'error'}),
    });
  };
}
