import {useRef} from 'react';

import {useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {usePresence} from '@/hooks/usePresence';
import {isLocalAddress} from '@/records/address';
import {defaultErrorText, isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {deleteAddressAction, deleteGCCAddressAction} from '@/store/addresses/addressRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

/** Takes an address off the list. The delivery place stays, even when it was this one. */
export function useDeleteAddress() {
  const dispatch = useAppDispatch();
  const isPresent = usePresence();
  const {openSnackbar} = useSnackbar();
  const language_id = useAppSelector(state => state.app.languageId);
  // `useSend` would drop the next address while the first one is on its way.
  const running = useRef(new Set<number>());

  return async (address: ListedAddress) => {
    const {id} = address;
    if (running.current.has(id)) {
      return;
    }
    haptic('impactLight');
    running.current.add(id);
    const remove = isLocalAddress(address) ? deleteAddressAction : deleteGCCAddressAction;
    try {
      await dispatch(remove({address_id: id, language_id})).unwrap();
    } catch (error) {
      if (isPresent() && !isCancelled(error)) {
        openSnackbar({title: replyText(error, defaultErrorText()), variant: 'error'});
      }
    }
    running.current.delete(id);
  };
}
