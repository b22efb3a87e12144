import {isRTL} from '@/device/direction';
import {checkSeller, clearCartsFor} from '@/store/cart/adding';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {checkCartCompatibility} from '@/store/multiCart/conflict';

import {useClearCart} from './useClearCart';

const ENGLISH = {title: 'Clear Cart', cancel: 'Cancel', confirm: 'Clear & Add'};
const ARABIC = {title: 'مسح السلة', cancel: 'إلغاء', confirm: 'مسح وإضافة'};

/**
 * The check and the question for callers that add by their own code. No screen does: all add through
 * `useAddToCart`.
 */
export function useCartCompatibility() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const askToClear = useClearCart();

  return {
    checkCompatibility: (vendor_id: number, platform_id: number) =>
      checkCartCompatibility(readState(), vendor_id, platform_id),

    /** `onBeforeAdd` runs only after a cart was cleared. */
    checkAndAdd: async (
      vendor_id: number,
      platform_id: number,
      onAdd: () => void,
      onBeforeAdd?: () => void,
    ) => {
      const seller = {vendor_id, platform_id};
      const found = dispatch(checkSeller(seller));
      if (!found.canAdd) {
        const texts = isRTL()
          ? {...ARABIC, message: found.messageAr}
          : {...ENGLISH, message: found.message};
        if (!(await askToClear(found, texts))) {
          return false;
        }
        dispatch(clearCartsFor(seller));
        onBeforeAdd?.();
      }
      onAdd();
      return true;
    },
  };
}

export default useCartCompatibility;
