import {NavigationRouteContext} from '@react-navigation/native';
import {memo, useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {getItemQuantityq} from '@/shop/productTile/quantities';
import {TitledSection} from '@/shop/TitledSection';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useReadState} from '@/store/hooks';
import {wp} from '@/utils/sizing';
import {withVendor} from '@/utils/withVendor';

import {PictureShelf} from './PictureShelf';
import {placeOf} from './productActions';
import {ProductRail} from './ProductRail';
import {
  type ProductsEntry,
  productSearchParams,
  type VendorPageParams,
} from './productSearchParams';
import {SeeAllTile} from './SeeAllTile';
import {useVendorSeeAll} from './useVendorSeeAll';

const MOST_PRODUCTS = 10;

type Row = Pick<ProductsEntry, 'title' | 'sub_title' | 'text_color' | 'bg_image'> & {
  Header?: string;
  items?: readonly ProductsEntry[];
  /** Stands in for missing `items`. */
  vendor?: Vendor;
};

type Props = {
  item: Row;
  callDetails: (product: Product) => void;
  hideVendorName?: boolean;
  /** On a vertical's landing: every product shows, and "see all" opens the vendor. */
  fromPlatform?: boolean;
};

function entriesOf({
  items = [],
  vendor,
  bg_image,
  sub_title,
  text_color,
  title,
  Header,
}: Row): readonly ProductsEntry[] {
  if (items.length > 0 || !vendor) {
    return items;
  }
  const products = withVendor(vendor.products ?? [], vendor);
  return [{...vendor, products, bg_image, sub_title, text_color, title: title || Header}];
}

const Heading = ({title, sub_title, text_color}: ProductsEntry) => (
  <View style={styles.heading}>
    <CustomText type="H3" color={text_color} line={1}>
      {title}
    </CustomText>
    <CustomText color={text_color} line={2}>
      {sub_title}
    </CustomText>
  </View>
);

/** Rails of one vendor's products, each on a picture or below a title. */
export const ProductsSection = memo(function ProductsSection(props: Props) {
  const {item: row, callDetails, hideVendorName, fromPlatform = false} = props;
  const params: VendorPageParams | undefined = useContext(NavigationRouteContext)?.params;
  const text = useText();
  const go = useGo();
  const readState = useReadState();
  const {addOne} = useAddToCart();
  const navigateVendorSeeAll = useVendorSeeAll();

  function cartValidationFunc(product: Product) {
    const isNew = getItemQuantityq(readState().cart.items, product.id, product.vendor_id) === 0;
    // A vendor's own shelf need not repeat in each product which basket is his.
    const vendor = selectVendorDetailsOf(readState(), product.vendor_id) ?? row.vendor;
    return addOne(product, vendor, 'Vendor Landing Page', {
      event: isNew && {
        ...placeOf(product),
        'Cuisine Name': product.slogan_tag_english ?? '',
        Category: '',
        Quantity: '1',
      },
      sendToFirebase: true,
    });
  }

  function seeAll(entry: ProductsEntry) {
    if (fromPlatform) {
      return navigateVendorSeeAll(row.vendor ?? entry);
    }
    const openVendorName = selectVendorDetailsOf(readState(), params?.vendor_id)?.name_english;
    const page = {...params, openVendorName, untitled: text('Search', 'Search')};
    go('Common', 'ProductSearch', productSearchParams(entry, page));
  }

  return entriesOf(row).map((entry, index) => {
    const {products = [], bg_image, title = ''} = entry;
    const shown = fromPlatform ? products : products.slice(0, MOST_PRODUCTS);
    const open = () => seeAll(entry);
    const rail = (
      <ProductRail
        name={title}
        products={shown}
        actions={{cartValidationFunc, callDetails}}
        size={bg_image ? 'onPicture' : wp(120)}
        hideVendorName={hideVendorName}
        last={bg_image && shown.length < products.length ? <SeeAllTile onPress={open} /> : null}
      />
    );
    return bg_image ? (
      <PictureShelf
        key={index}
        picture={bg_image}
        title={title}
        heading={!fromPlatform && <Heading {...entry} />}
        onPress={open}>
        {rail}
      </PictureShelf>
    ) : (
      <TitledSection key={index} title={title} onSeeAll={entry.is_paginated ? open : undefined}>
        {rail}
      </TitledSection>
    );
  });
});

const styles = StyleSheet.create({heading: {maxWidth: '70%', padding: wp(16)}});
