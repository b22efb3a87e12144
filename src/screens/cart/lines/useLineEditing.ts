import {useNavigation} from '@react-navigation/native';

import {haptic} from '@/device/haptics';
import {useSend} from '@/hooks/useSend';
import type {CartProduct} from '@/records/cart';
import {productPageParams} from '@/shop/openProduct';
import {editPosition} from '@/store/cart/basketProxy';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';
import {within} from '@/utils/within';

/** Nothing on the page tells of this wait. */
const PATIENCE_MS = 2000;

export type CallDetails = (line: CartProduct, how?: {fromCustomSticker?: boolean}) => void;

export const loadVendorOf = ({vendor_id, platform_id, treasureId}: CartProduct) =>
  getVendorDetailsAction({vendor_id, platform_id, treasure_id: treasureId});

/** A reordered line may hold choices without the mark; the page would hide them, and an update drop them. */
const withOptionsMark = (line: CartProduct): CartProduct =>
  [line.optionList, line.adonsList, line.removeList].some(list => list.length > 0)
    ? {...line, has_options: 1}
    : line;

/** Gives `callDetails`, which opens a line in the product page. */
export function useLineEditing(): CallDetails {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const {send} = useSend();

  return (line, {fromCustomSticker = false} = {}) => {
    haptic('impactLight');
    const {vendor_id, vendor_name = ''} = line;
    const open = () => {
      // The line may have been changed or removed during the wait; an edit would then hit another.
      const index = readState().cart.items.indexOf(line);
      if (index < 0) {
        return;
      }
      const params = productPageParams(withOptionsMark(line), {
        vendor: {vendor_id, vendor_name},
        quantity: line.quantity,
        variables: {RowIndex: editPosition(readState(), index), zone_name: '', cpc_id: null},
        isFromCart: true,
        fromCustomSticker,
        freeItemFromCart: line.is_redeemed_by_stamps ?? false,
      });
      navigation.navigate('PRODUCT_DETAILS', params);
    };
    if (selectVendorDetailsOf(readState(), vendor_id)) {
      open();
    } else {
      // The page opens without the vendor's record too.
      void send({request: () => within(dispatch(loadVendorOf(line)), PATIENCE_MS), onDone: open});
    }
  };
}
