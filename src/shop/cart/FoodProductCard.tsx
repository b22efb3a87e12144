import {ProductCardFood} from '@brevant/design-system';
import type {ComponentProps} from 'react';

import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatCurrency, formatNumber} from '@/i18n/money';
import type {Product} from '@/records/product';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {roundToCents} from '@/utils/price/cents';
import {hasPricePromotion, unitPrice} from '@/utils/price/line';
import {isSoldOut, isStockExhausted, needsChoice} from '@/utils/productFacts';

import {useUnifiedProductQuantity} from './useUnifiedCart';

type Props = Partial<ComponentProps<typeof ProductCardFood>> & {product: Product};

function discountOf({promotion_type_id, promotion_value}: Product, currency: string) {
  return promotion_type_id === Number(PROMOTION_TYPE_IDS.DISC_QAR)
    ? ({
        type: 'qarDiscount',
        label: formatCurrency(-Number(promotion_value), currency, {codeLast: true}),
      } as const)
    : ({type: 'percentageDiscount', label: `-${promotion_value}%`} as const);
}

/** The design system's dish card, counting what the carts hold of its product. */
export function FoodProductCard({product, onAdd, onPress, ...others}: Props) {
  const text = useText();
  const currency = useCurrency();
  const image_url = useAppSelector(state => state.splash.splashData.image_url);
  const {quantity, increase, decrease} = useUnifiedProductQuantity(
    product.id,
    product.vendor_id,
    product.platform_id,
  );
  const picture = productPicture(product, image_url);
  const isGone = isSoldOut(product);
  const isPromoted = !isGone && hasPricePromotion(product);
  const opensPage = isGone || needsChoice(product);
  const listed = isGone ? undefined : product.product_price;
  const unpriced = isGone
    ? text('sold_out', 'Sold out')
    : text('Label_price_on_selection', 'Price on Selection');
  return (
    <ProductCardFood
      arabic={isRTL()}
      name={product.name_english || product.product_name || ''}
      image={picture ? {uri: picture} : undefined}
      price={listed ? formatNumber(roundToCents(unitPrice(product))) : unpriced}
      oldPrice={listed && isPromoted ? formatNumber(listed) : ''}
      discount={isPromoted && product.promotion_value ? discountOf(product, currency) : undefined}
      cartCount={quantity}
      cartState={isStockExhausted(product, quantity) ? 'maxLimit' : 'default'}
      onPress={onPress}
      onAdd={opensPage ? onPress : onAdd}
      onIncrement={opensPage ? onPress : () => increase(product.per_customer_limit)}
      onDecrement={decrease}
      {...others}
      currency={listed ? currency : ''}
    />
  );
}
