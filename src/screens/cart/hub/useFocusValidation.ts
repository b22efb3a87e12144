import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {LONG_WAIT_MS} from '@/hooks/useIsLate';
import {useLongAbsences} from '@/hooks/useLongAbsences';
import type {UnavailableItem} from '@/records/cart';
import type {VerifiedOrder} from '@/records/verify';
import {reportError} from '@/services/reportError';
import {clearMultiCartProxy, updateLoadingCart} from '@/store/cart/cartSlice';
import {convertMultiCartBasketToUnified} from '@/store/cart/unifiedCart';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getPlatformCartMode, resolveBasketTakeaway} from '@/store/multiCart/cartModes';
import {setUnavailableItems, setValidating} from '@/store/multiCart/multiCartSlice';
import {selectAllBaskets} from '@/store/multiCart/selectors';
import {writeDeliveryTimes} from '@/store/orderPlacing/basketRequests';
import {createVerifyPayload, verifySetting} from '@/store/orderPlacing/createVerifyPayload';
import {takeFindings} from '@/store/orderPlacing/findings';
import {etaLabelOf, OrdersVerifyActionCart} from '@/store/orderPlacing/verify';
import type {AppThunk, RootState} from '@/store/store';
import {within} from '@/utils/within';

/** Who only passes through the hub sends no request. */
const SETTLE_MS = 100;

/** The delivery time of an order of electronic vouchers. */
export const INSTANT = 'Instant';

const labelOf = (result: VerifiedOrder) =>
  result.data?.products?.every(product => product.isEvoucher) ? INSTANT : etaLabelOf(result);

const addressOf = ({app}: RootState) => app.deliveryDetails?.address_id;

const validateBaskets = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  // The request speaks of deliveries: a basket that is collected could be refused for its distance.
  const baskets = selectAllBaskets(state)
    .filter(basket => getPlatformCartMode(state, basket.platform_id) === 'multiorder')
    .filter(basket => !resolveBasketTakeaway(state, basket))
    .map(convertMultiCartBasketToUnified);
  if (!state.auth.isLogin || baskets.length === 0) {
    // Nothing that an earlier validation has found can be confirmed now.
    dispatch(setUnavailableItems([]));
    return;
  }
  dispatch(setValidating(true));
  const Device_id = await deviceInfo.getUniqueId();
  const body = createVerifyPayload({baskets, Device_id, ...verifySetting(state)});
  // One that hangs must not keep the next from asking.
  const outcome = await within(dispatch(OrdersVerifyActionCart(body)), LONG_WAIT_MS);
  dispatch(setValidating(false));
  if (addressOf(getState()) !== addressOf(state)) {
    // The answer is about an address that the customer has left. The other one's is asked for next.
    return;
  }
  if (OrdersVerifyActionCart.fulfilled.match(outcome)) {
    dispatch(writeDeliveryTimes(outcome.payload, baskets, labelOf));
    const found = dispatch(takeFindings(outcome.payload, baskets));
    const held = getState().multiCart.baskets;
    const isHeld = ({basket_id, product}: UnavailableItem) =>
      held[basket_id]?.items.some(line => line.product_id === product.product_id);
    dispatch(setUnavailableItems(found.filter(isHeld)));
  } else if (getState().multiCart.unavailable_items === state.multiCart.unavailable_items) {
    // Otherwise the pay button has asked meanwhile, and its answer stands.
    dispatch(setUnavailableItems([]));
  }
};

/**
 * Ends a basket's copy whenever the hub comes into view, and checks the baskets: then, for another address
 * and after a long absence.
 */
export function useFocusValidation() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const addressId = useAppSelector(addressOf);
  const absences = useLongAbsences();
  const isRunning = useRef(false);
  const isDue = useRef(false);

  useEffect(() => {
    if (isFocused) {
      dispatch(clearMultiCartProxy());
      dispatch(updateLoadingCart(false));
    }
  }, [dispatch, isFocused]);

  /** One check at a time. Whoever comes back during one may have changed the baskets, so another follows. */
  const validate = useEffectEvent(async () => {
    isDue.current = true;
    if (isRunning.current) {
      return;
    }
    isRunning.current = true;
    while (isDue.current) {
      isDue.current = false;
      await dispatch(validateBaskets()).catch((error: unknown) =>
        reportError('Checking the baskets', error),
      );
    }
    isRunning.current = false;
  });
  useEffect(() => {
    const timer = isFocused ? setTimeout(() => void validate(), SETTLE_MS) : undefined;
    return () => {
      clearTimeout(timer);
      // None begins behind another page: a checkout there leaves out what it finds.
      isDue.current = false;
    };
  }, [isFocused, addressId, absences]);
}
