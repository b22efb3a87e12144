import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import type {Choices} from '@/records/productDetails';
import {useOptionAlerts} from '@/screens/product/options/useOptionAlerts';
import {useOfferLimitAlert} from '@/shop/cart/useOfferLimitAlert';
import {calculateChoiceTotal} from '@/utils/price/line';
import {firstIncompleteGroup} from '@/utils/price/options';

import type {CounterProps} from './Counter';
import {usePressAfterDrawing} from './usePressAfterDrawing';
import {useProductAdd} from './useProductAdd';
import {useProductInfo} from './useProductInfo';

/** The footer's numbers and presses; a product without options has no `choices`. */
export function useCounter(choices?: Choices): CounterProps {
  const navigation = useNavigation();
  const {currency} = useCurrencyFormatter();
  const {hasReachedOfferLimit} = useOfferLimitAlert();
  const {alertForOptionMinSelection} = useOptionAlerts();
  const info = useProductInfo();
  const addLine = useProductAdd(info);
  /** The page takes a moment to slide away; a second tap in it would add and close again. */
  const isClosing = useRef(false);
  const {product, quantity, setQuantity, otherUnits, isEnabledStockSystem, itemCurrentStock} = info;
  const limit = product.per_customer_limit;
  const offerLimitReached = !info.isFromCart && hasReachedOfferLimit(otherUnits, limit, false);

  function step(by: number, isRefused: boolean) {
    haptic(isRefused ? 'notificationError' : 'impactMedium');
    if (!isRefused) {
      setQuantity(quantity + by);
    }
  }

  const handleAddToCart = usePressAfterDrawing(() => {
    haptic('impactMedium');
    if (isClosing.current || (isEnabledStockSystem && itemCurrentStock === 0)) {
      return;
    }
    if (!info.isSoldOut && !offerLimitReached) {
      const incomplete = firstIncompleteGroup(choices?.optionList ?? []);
      if (incomplete) {
        alertForOptionMinSelection(incomplete);
        return;
      }
      void addLine(choices);
    }
    isClosing.current = true;
    navigation.goBack();
  });

  return {
    quantity,
    addedQuantityFromCart: info.isFromCart ? info.addedQuantityFromCart : 0,
    isEnabledStockSystem,
    itemCurrentStock,
    isSoldOut: info.isSoldOut,
    offerLimitReached,
    productTotal: currency(
      calculateChoiceTotal(product, choices?.optionList, choices?.adonsList, quantity),
    ),
    handleAddToCart,
    handleDecrement: () => step(-1, quantity <= 1),
    handleIncrement: () =>
      step(
        1,
        (isEnabledStockSystem && itemCurrentStock <= quantity) ||
          hasReachedOfferLimit(quantity + otherUnits, limit),
      ),
  };
}
