import {usePopUpAlert, useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {isForReward, purposeOf} from '@/screens/location/addressPurpose';
import {useAddressPick} from '@/screens/location/list/useAddressPick';
import {
  cancelPearlRedeemAddressSelection,
  setPearlRedeemAddressCancellationSuppressed,
} from '@/screens/location/shared/redemptionPick';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {clearShownCart} from '@/store/cart/basketProxy';
import {setOnCheckoutClicked} from '@/store/common/commonSlice';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  selectModalState,
  setAddressPopupOnCart,
  setMyAddressModalAction,
} from '@/store/modal/modalSlice';
import {recordCartClearedEvent} from '@/store/multiCart/cartEvents';

/** What the address sheet does, for whatever it was opened. */
export function useAddressSheet() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const text = useText();
  const go = useGo();
  const {openAlert, closeAlert} = usePopUpAlert();
  const {openSnackbar} = useSnackbar();
  const modal = useAppSelector(selectModalState);
  const isShipping = useAppSelector(isGcc);
  const hasTreasureInCart = useAppSelector(state => Boolean(state.cart.items[0]?.treasureId));
  const current = useAppSelector(state => state.app.deliveryDetails?.address_id);
  const {isMyAddressModalChallengeOpen, isMyAddressModalPearlRedeemOpen, reward_id} = modal;
  const pick = {
    isMyAddressModalChallengeOpen,
    isMyAddressModalPearlRedeemOpen,
    reward_id: reward_id ?? undefined,
  };

  const close = () => {
    if (isMyAddressModalPearlRedeemOpen) {
      cancelPearlRedeemAddressSelection();
    }
    dispatch(setMyAddressModalAction({isMyAddressModalOpen: false}));
    dispatch(setOnCheckoutClicked(false));
    dispatch(setAddressPopupOnCart(false));
  };
  /** Closes the sheet for another address screen, and keeps a redemption's pick pending. */
  const goOn = () => {
    haptic('impactLight');
    if (isMyAddressModalPearlRedeemOpen) {
      setPearlRedeemAddressCancellationSuppressed(true);
    }
    close();
  };
  const pickAddress = useAddressPick({
    pick,
    from: 'Address Popup',
    onDone: message => {
      // A reward's answer may come after the sheet was closed and opened for something else.
      if (readState().modal.reward_id === reward_id) {
        close();
      }
      if (message) {
        openSnackbar({title: message, variant: 'success'});
      }
    },
  });

  const handleClearCart = (address: ListedAddress) =>
    openAlert({
      title: text('Clear_Cart'),
      message: text('This_item_from_new_vendor_therefore_you_need_to_clear_the_cart_first'),
      footerType: 'horizontal',
      buttons: [
        {label: text('CANCEL', 'Cancel'), variant: 'secondary', onPress: closeAlert},
        {
          label: text('CLEAR', 'Clear'),
          onPress: () => {
            closeAlert();
            dispatch(recordCartClearedEvent('legacy'));
            dispatch(clearShownCart());
            void pickAddress(address);
          },
        },
      ],
    });

  return {
    isForReward: isForReward(pick),
    close,
    choose: (address: ListedAddress) => {
      const movesPlace = purposeOf(pick, readState().app.pickAndDrop.choosing) === 'delivery';
      if (hasTreasureInCart && movesPlace && address.id !== current) {
        handleClearCart(address);
      } else {
        void pickAddress(address);
      }
    },
    showAll: () => {
      goOn();
      AnalyticService.recordEvent("'Addresses View'", null, {});
      go('AddressModals', 'AddressesList', pick);
    },
    handleOnAddNewAddress: () => {
      goOn();
      const isComplete = modal.showCompleteAddress || isForReward(pick);
      const params = {
        ...(isComplete ? {from_setting: true} : {OnlyForLocationChoose: true}),
        ...pick,
      };
      if (isShipping) {
        go('Common', 'NewAddress', params);
      } else {
        go('Common', 'Location', params);
      }
    },
  };
}
