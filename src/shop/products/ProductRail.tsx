import type {ReactElement} from 'react';
import {type StyleProp, StyleSheet} from 'react-native';

import {List} from '@/components/List';
import type {ListPadding} from '@/components/list/types';
import {closeKeyboard} from '@/device/keys';
import type {Product} from '@/records/product';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import {productImageValidation} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

import {SHELF_CARD, SHELF_TILE, ShelfCard} from './PictureShelf';
import {type ProductActions, productKey, tileActions} from './productActions';

type TileProps = Parameters<typeof RenderProductsInsidePlatform>[0];

type Props = {
  /** Of its `testID`. */
  name: string;
  products: readonly Product[];
  actions: ProductActions;
  /** A tile's width. On a `PictureShelf` it has a card and a size of its own. */
  size: number | 'onPicture';
  gap?: number;
  /** After the last product. */
  last?: ReactElement | null;
  contentContainerStyle?: StyleProp<ListPadding>;
} & Pick<
  TileProps,
  'showVendorDetails' | 'hideVendorName' | 'its_from_landing_page' | 'ProductImageValidation'
>;

export const productRailProps = (name: string) => ({
  horizontal: true,
  testID: `${name}_products_scroll_horizontal`,
  onScrollBeginDrag: closeKeyboard,
});

/** Product tiles side by side. */
export function ProductRail({
  name,
  products,
  actions,
  size,
  gap = wp(4),
  last,
  contentContainerStyle,
  ...tile
}: Props) {
  const isOnPicture = size === 'onPicture';
  const draw = (product: Product) => (
    <RenderProductsInsidePlatform
      RowItem={product}
      width={isOnPicture ? SHELF_TILE : size}
      ProductImageValidation={productImageValidation}
      {...tileActions(actions)}
      {...tile}
    />
  );
  return (
    <List
      {...productRailProps(name)}
      data={products}
      keyExtractor={productKey}
      estimatedItemSize={isOnPicture ? SHELF_CARD : size}
      gap={gap}
      ListFooterComponent={last}
      contentContainerStyle={[styles.rail, contentContainerStyle]}
      renderItem={({item}) => (isOnPicture ? <ShelfCard>{draw(item)}</ShelfCard> : draw(item))}
    />
  );
}

const styles = StyleSheet.create({rail: {paddingHorizontal: wp(16)}});
