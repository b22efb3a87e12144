import {StyleSheet, View} from 'react-native';

import {WHITE} from '@/constants/palette';
import type {Product} from '@/records/product';
import {tileActions, useMarketplaceProductActions} from '@/shop/products/productActions';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import {productImageValidation} from '@/utils/pictures';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

export const GRID = {side: wp(16), gap: 4};
export const CARD_WIDTH = (SCREEN_WIDTH - 2 * GRID.side - GRID.gap) / 2;
const PICTURE_HEIGHT = wp(170.5);

function MarketplaceProductCard({item}: {item: Product}) {
  const actions = useMarketplaceProductActions();
  return (
    <RenderProductsInsidePlatform
      RowItem={item.id === item.product_id ? item : {...item, id: item.product_id}}
      width={CARD_WIDTH}
      height={PICTURE_HEIGHT}
      ProductImageValidation={productImageValidation}
      {...tileActions(actions)}
    />
  );
}

/** One or two products. The cards go by position, so that a recycled row keeps its views. */
export function MarketplaceProductRow({items}: {items: Product[]}) {
  return (
    <View style={styles.row}>
      {items.map((item, position) => (
        <MarketplaceProductCard key={position} item={item} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: GRID.gap,
    paddingHorizontal: GRID.side,
    paddingBottom: wp(8),
    backgroundColor: WHITE,
  },
});
