import type {TamweenProduct} from '@/records/tamween';
import {useTamweenCart} from '@/screens/tamween/shared/useTamweenCart';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useOpenProduct} from '@/shop/openProduct';
import {Counter} from '@/shop/productCard/Counter';
import {ProductCardWithCounter} from '@/shop/productCard/ProductCardWithCounter';
import {useAppSelector} from '@/store/hooks';
import {selectTamweenCartById} from '@/store/tamween/tamweenSlice';
import {hasOptions, isSoldOut} from '@/utils/productFacts';

type Props = {product: TamweenProduct};

/** A product of the month with its own counter: the ration card's cart is none of the others. */
export function TamweenProductCard({product}: Props) {
  const openProduct = useOpenProduct();

  function open() {
    const {id, name_english, product_price, discount, vendor_name, category_id} = product;
    AnalyticService.profileSet({
      'Last product viewed Name': name_english ?? '',
      'Last product viewed id': String(id),
      'Last product viewed price': product_price ?? 0,
      'Last product viewed discount price': discount ?? 0,
      'Last product viewed Deeplink': '',
    });
    openProduct(product, {
      cartType: 'tamween',
      isFromCart: false,
      event: {
        'Vendor name': vendor_name,
        'Product id': id,
        'Catergory ID': category_id ?? '',
        'Product name': name_english ?? '',
      },
    });
  }

  return (
    <ProductCardWithCounter
      item={product}
      columns={3}
      onPress={open}
      CustomCounter={<QuotaCounter product={product} onPress={open} />}
    />
  );
}

function QuotaCounter({product, onPress}: Props & {onPress: () => void}) {
  const quantity = useAppSelector(state => selectTamweenCartById(state, product.id)?.quantity);
  const cart = useTamweenCart();
  const add = cart.handleAddToCart(product);
  return (
    <Counter
      name={product.name_english}
      quantity={quantity}
      isSoldOut={isSoldOut(product)}
      hasOptions={hasOptions(product)}
      onPress={onPress}
      onAddToCart={add}
      increase={add}
      decrease={cart.handleUpdateCart(product)}
      remove={cart.handleDeleteFromCart(product)}
    />
  );
}
