import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import {useUnifiedProductQuantity} from '@/shop/cart/useUnifiedCart';
import {isSoldOut, isStockExhausted, needsChoice} from '@/utils/productFacts';

import {Counter} from './Counter';

type Props = {
  item: Product;
  onPress?: () => void;
  onAddToCart: () => void;
  useDefaultTheme?: boolean;
};

/** The only part of a card that follows the carts, so that a plus draws nothing else again. */
export function CartCounter({item, ...others}: Props) {
  const {quantity, increase, decrease, remove} = useUnifiedProductQuantity(
    item.id,
    item.vendor_id,
    item.platform_id,
  );
  return (
    <Counter
      {...others}
      name={item.name_english}
      quantity={quantity}
      hasOptions={needsChoice(item)}
      isSoldOut={isSoldOut(item)}
      increase={() =>
        isStockExhausted(item, quantity)
          ? haptic('notificationError')
          : increase(item.per_customer_limit)
      }
      decrease={decrease}
      remove={remove}
    />
  );
}
