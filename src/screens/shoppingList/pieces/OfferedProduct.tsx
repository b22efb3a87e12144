import type {StyleProp, ViewStyle} from 'react-native';

import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {useOPSettings} from '@/screens/shoppingList/shared/useOPSettings';
import {FoodProductCard} from '@/shop/cart/FoodProductCard';
import {useAppSelector} from '@/store/hooks';
import {selectInViewShoppingListItemsIds} from '@/store/shoppingList/selectors';
import {productPicture} from '@/utils/pictures';
import {hasPricePromotion} from '@/utils/price/line';

import {ProductCardGrocery} from './ProductCardGrocery';

export type OfferActions = {
  onSelectPress: (keyword: string, product: Product) => void;
  onDeselectPress: (productId: number) => void;
  onProductPress?: (product: Product) => void;
  /** One unit into the cart. */
  onAddPress: (product: Product) => void;
};

type Props = OfferActions & {product: Product; keyword: string; style?: StyleProp<ViewStyle>};

/** A product to pick for the list; where lists cannot be saved, to put into the cart. */
export function OfferedProduct({product, keyword, style, onProductPress, ...actions}: Props) {
  const text = useText();
  const {isSaveFeatureEnabled} = useOPSettings();
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const isListed = useAppSelector(state =>
    selectInViewShoppingListItemsIds(state).includes(product.id),
  );
  const open = onProductPress && (() => onProductPress(product));

  if (!isSaveFeatureEnabled) {
    const add = () => actions.onAddPress(product);
    return (
      <FoodProductCard
        type="verticalS"
        product={product}
        onPress={open}
        onAdd={add}
        style={style}
      />
    );
  }
  const isPromoted = hasPricePromotion(product);
  return (
    <ProductCardGrocery
      id={product.id}
      name={product.name_english}
      price={(isPromoted ? product.promotion_price : undefined) ?? product.product_price ?? 0}
      originalPrice={isPromoted ? product.product_price : undefined}
      image={productPicture(product, imageUrl)}
      addLabel={text('add_to_basket', 'Add to basket')}
      disabled={isListed}
      onSelectPress={() => actions.onSelectPress(keyword, product)}
      onDeselectPress={() => actions.onDeselectPress(product.id)}
      onProductPress={open}
      style={style}
    />
  );
}
