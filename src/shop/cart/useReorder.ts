import {showSystemAlert} from '@/device/systemAlert';
import {useGo} from '@/hooks/useGo';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {ReorderDetails} from '@/records/reorder';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useOpenVendor} from '@/shop/openVendor';
import {checkSeller, clearCartsFor, type Seller} from '@/store/cart/adding';
import {
  availableLines,
  GetReorderDetailsAction,
  reorderToLegacyCart,
  reorderToMultiCart,
  withoutCarted,
} from '@/store/cart/reorder';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {showMaxBasketPopupForReorder} from '@/store/modal/modalSlice';
import {isMultiPlatformBasketLimitReached} from '@/store/multiCart/cartModes';
import {setPendingSegmentSelect} from '@/store/multiCart/multiCartSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';

import {useClearCart} from './useClearCart';

export type ReorderTarget = {
  order_id: number | string;
  vendor_id?: number;
  vendor_name?: string;
  DesignType?: number;
  platform_id?: number;
  /** It may never have been paid: then its goods still lie in their cart, and are not added twice. */
  hasFailed?: boolean;
};

const sellerOf = ({vendor_id = 0, platform_id = 0}: Partial<Seller>) => ({vendor_id, platform_id});

/** Not in a shipping market: the restaurants at home deliver nothing there. */
export const useMayReorder = () => !useAppSelector(isGcc);

type Options = {
  screenName: string;
  /** All that opens stays over the assistant's chat. */
  isMovaroAI?: true;
};

/** Puts a past order into its cart again, and opens that. */
export function useReorder({screenName, isMovaroAI}: Options) {
  const go = useGo();
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const openVendor = useOpenVendor();
  const askToClear = useClearCart();
  const inAssistant = isMovaroAI && {isMovaroAI};
  const {send, isBusy} = useSend({isRow: true});

  function offerVendor({vendor, alert_message}: ReorderDetails, target: ReorderTarget) {
    const DesignType = target.DesignType ?? vendor.DesignType;
    const open = () =>
      openVendor(
        {...vendor, vendor_id: vendor.id, DesignType},
        {'Screen Name': screenName, 'Vendor ID': vendor.id},
        {DesignType: vendor.DesignType, category_id: vendor.category_id, ...inAssistant},
      );
    showSystemAlert({
      message:
        alert_message ||
        (isMovaroAI
          ? text('assistant_reorder_unavailable', 'Items unavailable.')
          : text(
              'reorder_unavailable',
              'Sorry, items on this order are no longer available. Please add new items to your cart and continue shopping',
            )),
      cancellable: true,
      buttons: [
        {text: text('CANCEL', 'Cancel'), style: 'cancel'},
        {text: text('ContinueButton', 'Continue'), onPress: open},
      ],
    });
  }

  /** A cart is emptied only now that there is something to take its place. False if it stays. */
  async function makeRoom(details: ReorderDetails, isAgreed: boolean) {
    const seller = sellerOf(details.vendor);
    const compatibility = dispatch(checkSeller(seller));
    if (compatibility.canAdd || availableLines(details).length === 0) {
      return true;
    }
    const mayClear = isAgreed || (await askToClear(compatibility));
    if (mayClear) {
      dispatch(clearCartsFor(seller));
    }
    return mayClear;
  }

  function addToBaskets(details: ReorderDetails) {
    const {vendor_id, platform_id} = sellerOf(details.vendor);
    if (isMultiPlatformBasketLimitReached(readState(), vendor_id, platform_id)) {
      dispatch(showMaxBasketPopupForReorder(details));
      return;
    }
    dispatch(updatePlatformId(platform_id));
    dispatch(setPendingSegmentSelect(platform_id));
    reorderToMultiCart(dispatch, details);
    go('Common', 'Basket', inAssistant);
  }

  function recordReorder({vendor}: ReorderDetails, target: ReorderTarget) {
    AnalyticService.recordEvent('Reorder', null, {
      'Screen Name': screenName,
      'Vendor Name': target.vendor_name || vendor.name_english || '',
      'Vendor ID': target.vendor_id ?? vendor.vendor_id,
      Distance: vendor.distance ?? 0,
      Zone_name: vendor.zone_name ?? '',
    });
  }

  const fetchOrder = (target: ReorderTarget, isAgreed: boolean) =>
    send({
      request: () =>
        dispatch(GetReorderDetailsAction({order_id: target.order_id, useOld: false})).unwrap(),
      onFailed: title => showSystemAlert({title}),
      async onDone({data: details, _isMultiCart}) {
        if (!details) {
          return;
        }
        // Not before there is room: the cart that is emptied may hold some of it.
        const missing = () => (target.hasFailed ? withoutCarted(readState(), details) : details);
        if (details.show_alert_message && details.navigate_to_vendor) {
          offerVendor(details, target);
        } else if (!(await makeRoom(details, isAgreed))) {
          return;
        } else if (_isMultiCart) {
          addToBaskets(missing());
        } else {
          dispatch(reorderToLegacyCart(missing()));
          go('Common', 'Cart', inAssistant);
        }
        recordReorder(details, target);
      },
    });

  async function start(target: ReorderTarget) {
    const compatibility = target.platform_id ? dispatch(checkSeller(sellerOf(target))) : null;
    const isInTheWay = compatibility?.canAdd === false;
    if (!isInTheWay || (await askToClear(compatibility))) {
      await fetchOrder(target, isInTheWay);
    }
  }

  function reorder(target: ReorderTarget) {
    if (!isBusy) {
      void start(target);
    }
  }

  return {reorder, isBusy};
}
