import {useRef} from 'react';

import {usePopUpAlert} from '@/components/feedback';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import {isLocalAddress} from '@/records/address';
import type {ListedAddress} from '@/store/addresses/addressesSlice';

import {useDeleteAddress} from './useDeleteAddress';

type Props = {
  /** Open while there is one. */
  address: ListedAddress | null;
  onClose: () => void;
  /** The address's form opens: a sheet that holds this menu has to close. */
  onEdit?: () => void;
};

/** What can be done with a saved address, besides choosing it. */
export function AddressMenu({address, onClose, onEdit}: Props) {
  const text = useText();
  const go = useGo();
  const {openAlert, closeAlert} = usePopUpAlert();
  const handleConfirmDelete = useDeleteAddress();
  // The chosen action waits until the menu has closed, which would cover the alert or form.
  const next = useRef<() => void>(undefined);

  const name = address?.delivery_address_shortname;
  const choose = (then: (chosen: ListedAddress) => void) => {
    haptic('impactLight');
    next.current = () => address && then(address);
    onClose();
  };
  const handleEdit = (chosen: ListedAddress) => {
    if (isLocalAddress(chosen)) {
      go('AddressModals', 'Locations', {from_setting: true, addressObject: chosen});
    } else {
      go('Common', 'NewAddress', {from_setting: true, addressObject: chosen});
    }
    onEdit?.();
  };
  const ask = (chosen: ListedAddress) =>
    openAlert({
      title: text('delete_address', 'Delete this address?'),
      message: readable(chosen.custumer_address),
      footerType: 'horizontal',
      buttons: [
        {label: text('CANCEL', 'Cancel'), variant: 'secondary', onPress: closeAlert},
        {
          label: text('delete', 'Delete'),
          variant: 'danger_fill',
          onPress: () => {
            closeAlert();
            void handleConfirmDelete(chosen);
          },
        },
      ],
    });

  return (
    <Sheet
      isOpen={address !== null}
      title={name}
      subtitle={readable(address?.custumer_address)}
      onClose={onClose}
      onClosed={() => {
        next.current?.();
        next.current = undefined;
      }}>
      <SheetBody>
        <OptionRow
          isAction
          title={text('edit_address', 'Edit address')}
          icon="ri-pencil-line"
          onPress={() => choose(handleEdit)}
        />
        <OptionRow
          isAction
          title={text('delete', 'Delete')}
          icon="ri-delete-bin-line"
          isDanger
          onPress={() => choose(ask)}
        />
      </SheetBody>
    </Sheet>
  );
}
