import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import type {SectionKind} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import type {SectionOf} from '@/records/listing';
import type {Product} from '@/records/product';
import {isCutRow} from '@/screens/platform/sections/sectionRows';
import {buildProductRows} from '@/shop/products/buildProductRows';
import {tileActions, useSectionProductActions} from '@/shop/products/productActions';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import {productImageValidation} from '@/utils/pictures';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

const GAP = 4;
const TILE_WIDTH = (SCREEN_WIDTH - 2 * wp(16) - GAP) / 2;

/** One or two products. */
const ProductGridRow = memo(function ProductGridRow({items}: {items: readonly Product[]}) {
  const actions = useSectionProductActions('Platform Products Grid', ['imageSquare', 'imageBig']);
  return (
    <View style={styles.row}>
      {items.map((product, column) => (
        <RenderProductsInsidePlatform
          key={column}
          RowItem={product}
          width={TILE_WIDTH}
          height={wp(170.5)}
          ProductImageValidation={productImageValidation}
          {...tileActions(actions)}
        />
      ))}
    </View>
  );
});

type Props = {section: SectionOf<SectionKind.PRODUCTS | SectionKind.PAGINATED_PRODUCTS>};

/** A section's products, two to a row. */
export const PlatformProductsGrid = memo(function PlatformProductsGrid({section}: Props) {
  const products = section.items;
  if (isCutRow(section)) {
    return <ProductGridRow items={products} />;
  }
  return (
    products.length > 0 && (
      <SectionCard fullFlow noVerticalMargin style={styles.card}>
        {buildProductRows(products).map(({key, items}) => (
          <ProductGridRow key={key} items={items} />
        ))}
      </SectionCard>
    )
  );
});

const styles = StyleSheet.create({
  card: {paddingVertical: wp(8), overflow: 'hidden', borderRadius: 24},
  row: {
    flexDirection: 'row',
    gap: GAP,
    paddingHorizontal: wp(16),
    paddingTop: wp(8),
    backgroundColor: WHITE,
  },
});
