import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {ExpandableText} from '@/components/ExpandableText';
import {PageHeading} from '@/components/headers/PageHeading';
import {Icon} from '@/components/Icon';
import {List} from '@/components/List';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {PayLaterBasketPromo} from '@/payment/payLater/PayLaterBasketPromo';
import type {ProductMedium} from '@/records/productDetails';
import {ImageItem} from '@/screens/product/media/ImageItem';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {useShownProduct} from '@/screens/product/state/useShownProduct';
import {StickerEntry} from '@/screens/product/sticker/StickerEntry';
import {deliveryTimeOf} from '@/shop/deliveryTimeOf';
import {filterTags} from '@/shop/productCard/filterTags';
import {DiscountBadge} from '@/shop/tags/DiscountBadge';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {useVendorOf} from '@/shop/useVendorOf';
import {wp} from '@/utils/sizing';

import {PriceRow} from './PriceRow';
import {VendorPill} from './VendorPill';

type Props = {
  imageList: ProductMedium[];
  selectedImageIndex: number;
  setSelectedImageIndex: (index: number) => void;
};

/** The top of the page's content: what the product is, who sells it and what it costs. */
export const ProductDescriptionView = memo(function ProductDescriptionView(props: Props) {
  const {imageList, selectedImageIndex, setSelectedImageIndex} = props;
  const {theme} = useVerticalTheme();
  const product = useShownProduct();
  const payLater = useProductDetailsContext().state.product?.pay_later_widget;
  const {badgeTags, floatingTag} = filterTags(product.tags);
  const time = deliveryTimeOf(useVendorOf(product.vendor_id, product));

  return (
    <View style={styles.block}>
      {floatingTag && (
        <View style={styles.floating}>
          <DiscountBadge tag={floatingTag} />
        </View>
      )}
      {imageList.length > 1 && (
        <List
          horizontal
          data={imageList}
          keyExtractor={(_, index) => String(index)}
          gap={wp(8)}
          renderItem={({item, index}) => (
            <ImageItem
              item={item}
              index={index}
              selected={index === selectedImageIndex}
              onPress={setSelectedImageIndex}
            />
          )}
        />
      )}
      <View style={styles.texts}>
        <PageHeading type="H2" color={theme.text.primary}>
          {product.name_english || product.product_name || product.name}
        </PageHeading>
        <PriceRow product={product} />
        {product.description_english ? (
          <ExpandableText line={3} enableShowMore enableHighlight color={theme.text.secondary}>
            {product.description_english}
          </ExpandableText>
        ) : null}
      </View>
      <InfoTagV2 tagConfigs={badgeTags} multiline />
      <View style={styles.row}>
        <VendorPill product={product} />
        {time ? (
          <View style={styles.time}>
            <Icon name="time-line" size={wp(16)} color={theme.text.secondary} />
            <CustomText type="P3_MEDIUM" color={theme.text.secondary}>
              {time}
            </CustomText>
          </View>
        ) : null}
      </View>
      {product.has_custom_sticker && <StickerEntry />}
      <PayLaterBasketPromo widget={payLater} variant="default" />
    </View>
  );
});

const styles = StyleSheet.create({
  block: {gap: wp(14), paddingTop: wp(20)},
  // The badge keeps 10 units from the corner of its parent.
  floating: {
    position: 'absolute',
    top: -38 - wp(10),
    start: -wp(10),
    end: 0,
    pointerEvents: 'none',
  },
  texts: {gap: wp(6)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  time: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
});
