import {memo} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme, type VerticalTheme} from '@/components/theme/useVerticalTheme';
import type {Product} from '@/records/product';
import {SECTION_SIZES} from '@/screens/vendorPage/menu/model/constants';
import type {ProductListRow} from '@/screens/vendorPage/menu/model/Helper';
import {oneLine} from '@/screens/vendorPage/menu/strip/ProductCategoryItem';
import {
  type ChooseCategory,
  TabCategoriesList,
} from '@/screens/vendorPage/menu/strip/TabCategoriesList';
import {ProductCardWithCounter} from '@/shop/productCard/ProductCardWithCounter';
import {wp} from '@/utils/sizing';

import {shouldShowVendorProductStampIcon, stripVendorProductStampTags} from './stampTags';

type Props = {
  item: ProductListRow;
  /** The title right under the strip. */
  isFirstElement: boolean;
  chooseCategory?: ChooseCategory;
  numberOfColumns: number;
  onProductPress: (product: Product) => void;
  handleOnIncrement: (product: Product) => void;
  /** The box of a card or of the empty cells. */
  style?: ViewStyle;
};

/** One row of a menu. Title, cards and closing strip together look like one card for each category. */
export const RenderItems = memo(function RenderItems({item, style, ...props}: Props) {
  const {theme, styles} = useVerticalTheme(buildStyles);
  switch (item.type) {
    case 'tabs':
      return <TabCategoriesList chooseCategory={props.chooseCategory} />;
    case 'header':
      return (
        <View style={[styles.header, !props.isFirstElement && styles.laterHeader]}>
          <CustomText
            type="H4"
            accessibilityRole="header"
            line={1}
            color={theme.text.primary}
            style={styles.title}>
            {oneLine(item.title)}
          </CustomText>
        </View>
      );
    case 'footer':
      return <View style={styles.footer} />;
    case 'placeholder':
      return <View style={[styles.cell, style, {width: `${100 * item.span}%`}]} />;
    case 'divider':
      return <View style={styles.divider} />;
    case 'item':
      return (
        <ProductCardWithCounter
          item={stripVendorProductStampTags(item.product)}
          showStampIcon={shouldShowVendorProductStampIcon(item.product)}
          columns={props.numberOfColumns}
          height={style?.height as number | undefined}
          style={[styles.cell, style]}
          onPress={props.onProductPress}
          onAddToCart={props.handleOnIncrement}
        />
      );
  }
});

const buildStyles = (theme: VerticalTheme) =>
  StyleSheet.create({
    header: {
      justifyContent: 'center',
      height: SECTION_SIZES.HEADER,
      paddingTop: wp(4),
      paddingHorizontal: wp(14),
      backgroundColor: theme.container,
    },
    laterHeader: {
      marginTop: SECTION_SIZES.GAP,
      borderTopStartRadius: wp(24),
      borderTopEndRadius: wp(24),
    },
    title: {textTransform: 'capitalize'},
    footer: {
      height: SECTION_SIZES.FOOTER,
      borderBottomStartRadius: SECTION_SIZES.RADIOS,
      borderBottomEndRadius: SECTION_SIZES.RADIOS,
      backgroundColor: theme.container,
    },
    cell: {backgroundColor: theme.container},
    divider: {height: SECTION_SIZES.DIVIDER, backgroundColor: theme.card},
  });
