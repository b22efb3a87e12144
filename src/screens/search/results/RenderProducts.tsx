import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {SearchResultItem} from '@/records/search';
import {useProductOnlyActions} from '@/screens/search/useProductActions';
import {tileActions} from '@/shop/products/productActions';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import {productImageValidation} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

const USUAL_COUNT = 10;
const COLUMNS = 2;
const TILE = wp(169);
const GAP = wp(8);

type Props = {
  item: SearchResultItem;
  keyword: string;
  isGlobal: boolean;
  onShowMore: (item: SearchResultItem) => void;
};

/** A result that is products alone, two to a row. */
export const RenderProducts = memo(function RenderProducts({
  item,
  keyword,
  isGlobal,
  onShowMore,
}: Props) {
  const text = useText();
  const actions = useProductOnlyActions(keyword);
  return (
    <View style={styles.card}>
      <View style={styles.grid}>
        {item.products.slice(0, item.max_to_show ?? USUAL_COUNT).map((product, index) => (
          <RenderProductsInsidePlatform
            key={`${product.product_id}_${index}`}
            RowItem={product}
            width={TILE}
            showVendor={false}
            its_from_landing_page={isGlobal}
            ProductImageValidation={productImageValidation}
            {...tileActions(actions)}
          />
        ))}
      </View>
      {item.products.length > COLUMNS && (
        <Pressable
          accessibilityRole="button"
          testID="show_more_vendor_products_button"
          onPress={() => onShowMore(item)}
          style={styles.more}>
          <CustomText type="P2_BOLD">{text('show_more', 'Show More')}</CustomText>
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: wp(16),
    paddingVertical: wp(16),
    borderRadius: wp(24),
    backgroundColor: colors.white,
  },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: wp(16),
    width: COLUMNS * TILE + GAP,
  },
  more: {
    justifyContent: 'center',
    height: wp(40),
    paddingHorizontal: wp(32),
    borderRadius: wp(20),
    backgroundColor: colors.ListItemBG,
  },
});
