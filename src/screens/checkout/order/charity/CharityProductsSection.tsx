import {Card} from '@/components/Card';
import {ChipRow} from '@/components/chips/ChipRow';
import {getItemQuantity} from '@/shop/productTile/quantities';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import {wp} from '@/utils/sizing';

import {useCharity} from './useCharity';

type Props = {isOnCashOnDelivery: boolean; isTakeAway?: boolean};

/** Keep it mounted while it draws nothing: it empties the charity cart. */
export function CharityProductsSection({isOnCashOnDelivery, isTakeAway = false}: Props) {
  const {offer, lines, add, open} = useCharity(isOnCashOnDelivery, isTakeAway);
  if (!offer?.products.length) {
    return null;
  }
  return (
    <Card title={offer.title} subtitle={offer.subTitle}>
      <ChipRow isInCard gap={12}>
        {offer.products.map(product => (
          <RenderProductsInsidePlatform
            key={product.id}
            RowItem={product}
            width={wp(104)}
            isCharityItem
            hideVendorName
            ItemQuantity={getItemQuantity(lines, product.id)}
            cartValidation={() => add(product)}
            callDetails={() => open(product)}
            openProductDetails={() => open(product)}
          />
        ))}
      </ChipRow>
    </Card>
  );
}
