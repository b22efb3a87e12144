import {shallowEqual} from 'react-redux';

import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {useChallengeStep} from '@/shop/cart/progress/ChallengeCartProgress';
import {useProProgressText} from '@/shop/cart/progress/ProProgress';
import {selectProType} from '@/store/auth/authSlice';
import {totalOf} from '@/store/cart/lines';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {selectOwnLines} from '@/store/cart/selectors';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getVendorMinimumAction} from '@/store/movaroAI/vendorMinimum';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import type {RootState} from '@/store/store';
import {amountMissing} from '@/utils/price/cents';

/** How far the cart is from something that its total earns. */
export type CartProgress = {
  visible: boolean;
  /** What has to be reached is still being asked for. */
  isAsked?: boolean;
  /** From 0 to 1. */
  progress: number;
  qualified: boolean;
  text: string;
  image?: string;
};

/** The first basket with products, else the single cart. */
function selectCartInUse(state: RootState) {
  const basket = Object.values(state.multiCart.baskets).find(({item_count}) => item_count > 0);
  const lines = basket?.items ?? selectOwnLines(state);
  const vendor_id = basket?.vendor_id ?? lines[0]?.vendor_id;
  const vendor = vendor_id && selectVendorDetailsOf(state, vendor_id);
  return {
    isOn: state.splash.splashData.movaro_ai_cart_progress_enabled !== false && lines.length > 0,
    subtotal: basket?.subtotal ?? totalOf(lines),
    vendor_id,
    platform_id: basket?.platform_id ?? lines[0]?.platform_id,
    isCollected: deriveVendorTakeaway(state, vendor_id),
    minimum: Math.max(
      lines[0]?.pro_data?.min_order_value ?? 0,
      (vendor && vendor.pro_data?.min_order_value) || 0,
    ),
  };
}

const useCartInUse = () => useAppSelector(selectCartInUse, shallowEqual);

function progressOf(subtotal: number, threshold: number) {
  const qualified = amountMissing(subtotal, threshold) === 0;
  return {qualified, progress: qualified ? 1 : subtotal / threshold};
}

/**
 * From which order value on each vendor delivers to members for free, null where nobody pays for it. Asked
 * once in a run of the app.
 */
const minimums = new Map<number, number | null>();

/** What a member's cart lacks for free delivery. */
export function useMovaroAIFreeDelivery(): CartProgress {
  const words = useText();
  const dispatch = useAppDispatch();
  const {isOn, subtotal, vendor_id, platform_id, isCollected, minimum} = useCartInUse();
  const isMember = Boolean(useAppSelector(selectProType));
  const wanted = isOn && isMember && !isCollected ? vendor_id : undefined;

  const {reply: fetched = 0, status} = useLoad(
    async signal => {
      if (wanted && !minimums.has(wanted)) {
        const body = {vendor_id: wanted, platform_id};
        const {data} = await dispatch(getVendorMinimumAction(body, {signal})).unwrap();
        const {delivery_charge, pro_data} = data.vendorDetails;
        minimums.set(wanted, delivery_charge === 0 ? null : (pro_data?.min_order_value ?? 0));
      }
      return wanted && minimums.get(wanted);
    },
    [wanted, platform_id],
  );
  const threshold = wanted && fetched !== null ? Math.max(minimum, fetched) : 0;
  const text = useProProgressText(subtotal, threshold, {
    missing: words('assistant_delivery_missing', 'Add QAR ### more to get free delivery'),
    reached: words('assistant_delivery_reached', '🔥 Free delivery unlocked'),
  });
  return {
    visible: isOn && text !== '',
    isAsked: status === 'loading',
    text,
    ...progressOf(subtotal, threshold),
  };
}

/** What the cart lacks to count as a step of the challenge. */
export function useMovaroAIChallenge(): CartProgress {
  const {isOn, subtotal} = useCartInUse();
  const step = useChallengeStep();
  return {
    visible: isOn && step !== null,
    text: step?.textFor(subtotal) ?? '',
    image: step?.image,
    ...progressOf(subtotal, step?.minimum ?? 0),
  };
}

export const useCartSubtotal = () => useCartInUse().subtotal;
