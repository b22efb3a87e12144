import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';

import {AddressListPage} from './list/AddressListPage';
import {useAddressList} from './list/useAddressList';
import {useAddressPick} from './list/useAddressPick';

/** The shipping addresses at checkout: the one that is tapped gets the cart. */
export default function GCCAddresses() {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const goBack = useGoBack();
  const isShipping = useAppSelector(isGcc);
  const list = useAddressList({isShipping: true, end: 20, isAlwaysFresh: true});
  const choose = useAddressPick({
    pick: {goCheckout: true},
    from: 'Address List',
    onDone: () => {
      dispatch(setMyAddressModalAction({isMyAddressModalOpen: false}));
      goBack();
    },
  });
  return (
    <AddressListPage
      title={text('My_Places_in_addresslist', 'My addresses')}
      list={list}
      onChoose={address => {
        haptic('impactLight');
        void choose(address);
      }}
      onAdd={() => {
        if (isShipping) {
          go('Common', 'NewAddress', {from_setting: true});
        } else {
          go('Common', 'Location', {from_setting: true});
        }
      }}
      onAddFirst={() => go('Common', 'NewAddress', {from_setting: true, from_cart_set: true})}
    />
  );
}
