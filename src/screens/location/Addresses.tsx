import {useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {AddressListParams} from '@/navigation/params';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';

import {AddressListPage} from './list/AddressListPage';
import {useAddressList} from './list/useAddressList';
import {useAddressPick} from './list/useAddressPick';
import {useRedemptionScreen} from './useRedemptionScreen';

/** All saved addresses: to manage them, or to pick one for what the params say. */
export default function Addresses({route}: {route: {params?: AddressListParams}}) {
  const {isEditEnabled, isFromLaundry, ...pick} = route.params ?? {};
  const {isMyAddressModalChallengeOpen, isMyAddressModalPearlRedeemOpen, reward_id} = pick;
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const goBack = useGoBack();
  const gate = useSignInGate();
  const {openSnackbar} = useSnackbar();
  const isShipping = useAppSelector(isGcc);
  const list = useAddressList({isAlwaysFresh: isEditEnabled});
  useRedemptionScreen(isMyAddressModalPearlRedeemOpen);

  const choose = useAddressPick({
    pick: {...pick, isFromLaundry},
    from: 'Address List',
    onDone: message => {
      dispatch(setMyAddressModalAction({isMyAddressModalOpen: false}));
      if (message) {
        openSnackbar({title: message, variant: 'success'});
      }
      goBack();
    },
  });
  const add = () => {
    // A listing's laundry banner brings guests too, whose address could not be saved.
    if (!gate()) {
      return;
    }
    const purpose = {
      isFromLaundry,
      isMyAddressModalChallengeOpen,
      isMyAddressModalPearlRedeemOpen,
      reward_id,
    };
    if (isShipping) {
      go('Common', 'NewAddress', {from_setting: true, ...purpose});
    } else {
      go('AddressModals', 'Locations', {from_setting: true, ...purpose});
    }
  };
  return (
    <AddressListPage
      title={
        isEditEnabled
          ? text('My_Places_in_addresslist', 'My addresses')
          : text('editAddresses', 'Edit Addresses')
      }
      list={list}
      onChoose={address => {
        haptic('impactLight');
        void choose(address);
      }}
      onAdd={isEditEnabled && !isMyAddressModalChallengeOpen ? add : undefined}
      onAddFirst={add}
    />
  );
}
