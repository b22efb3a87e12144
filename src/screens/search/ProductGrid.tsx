import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {List} from '@/components/List';
import type {ListProps} from '@/components/list/types';
import {colors} from '@/constants/palette';
import {closeKeyboard} from '@/device/keys';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {type ProductActions, tileActions} from '@/shop/products/productActions';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import {productImageValidation} from '@/utils/pictures';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

const TILE_WIDTH = (SCREEN_WIDTH - 2 * wp(16)) / 2 - 4;
const TILE_HEIGHT = wp(170.5);

type Props = {actions: ProductActions; hideVendorName?: boolean; bottomRoom: number} & Omit<
  ListProps<Product>,
  'renderItem' | 'keyExtractor'
>;

/** Product tiles, two to a row. */
export function ProductGrid({actions, hideVendorName, bottomRoom, ...list}: Props) {
  return (
    <List
      numColumns={2}
      gap={wp(16)}
      columnGap={8}
      style={styles.list}
      contentContainerStyle={{padding: wp(16), paddingBottom: bottomRoom}}
      onScrollBeginDrag={closeKeyboard}
      {...list}
      keyExtractor={({product_id, vendor_id = 'v'}, index) => `${product_id}_${vendor_id}_${index}`}
      renderItem={({item}) => (
        <RenderProductsInsidePlatform
          RowItem={item}
          width={TILE_WIDTH}
          height={TILE_HEIGHT}
          showVendorDetails
          hideVendorName={hideVendorName}
          ProductImageValidation={productImageValidation}
          {...tileActions(actions)}
        />
      )}
    />
  );
}

export function ProductGridSkeleton() {
  const text = useText();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={text('search_running', 'Searching')}
      style={styles.bones}>
      {[1, 2, 3, 4, 5, 6].map(tile => (
        <View key={tile} style={styles.bone}>
          <Bone width={TILE_WIDTH - 1} height={TILE_HEIGHT} radius={16} />
          <Bone width="45%" height={16} />
          <Bone width="80%" height={14} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {backgroundColor: colors.white},
  bones: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: wp(16),
    padding: wp(16),
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  bone: {gap: 8},
});
