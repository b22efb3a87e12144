import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {ExpandableText} from '@/components/ExpandableText';
import {List} from '@/components/List';
import {SectionCard} from '@/components/SectionCard';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {ProductMedium} from '@/records/productDetails';
import {ImageItem} from '@/screens/product/media/ImageItem';
import {
  type ProductMediaHandle,
  ProductMediaViewer,
} from '@/screens/product/media/ProductMediaViewer';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {hasPricePromotion} from '@/utils/price/line';
import {wp} from '@/utils/sizing';

import type {PopupItem} from './popupProps';
import {VendorButton} from './VendorButton';

/** The amounts as the back end sends them. */
function PriceLine({product}: {product: PopupItem}) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const {currency} = useCurrencyFormatter();
  const {product_price, promotion_price} = product;
  if (product_price === undefined) {
    return null;
  }
  const isLowered =
    product_price > 0 && hasPricePromotion(product) && promotion_price !== undefined;
  return (
    <View style={styles.prices}>
      <CustomText type="H4" color={isLowered ? theme.text.loweredPrice : theme.text.primary}>
        {product_price === 0
          ? text('Label_price_on_selection', 'Price on Selection')
          : currency(isLowered ? promotion_price : product_price, {codeLast: true})}
      </CustomText>
      {isLowered && (
        <CustomText type="P2_MEDIUM" del color={theme.text.secondary}>
          {currency(product_price, {codeLast: true})}
        </CustomText>
      )}
    </View>
  );
}

type Props = {product: PopupItem; descriptionLines: number; onClose?: () => void};

/** The picture, and over its lower edge the card that says what the product is and costs. */
export function ProductDescriptionView({product, descriptionLines, onClose}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const viewer = useRef<ProductMediaHandle>(null);
  const [shownIndex, setShownIndex] = useState(0);
  const {productImageList: media = [], description_english} = product;

  function show(index: number, {banner_url, link}: ProductMedium) {
    setShownIndex(index);
    viewer.current?.setProdImage({url: banner_url, link, index});
  }

  return (
    <>
      <ProductMediaViewer ref={viewer} item={product} id={product.id} />
      <SectionCard
        backgroundColor={theme.container}
        rowGap={wp(10)}
        // A video has its badge at the lower edge.
        style={!media[shownIndex]?.link && styles.overPicture}>
        {media.length > 1 && (
          <List
            horizontal
            data={media}
            keyExtractor={(_, index) => String(index)}
            gap={wp(8)}
            renderItem={({item, index}) => (
              <ImageItem item={item} index={index} selected={index === shownIndex} onPress={show} />
            )}
          />
        )}
        {product.showVendorButton && <VendorButton item={product} onClose={onClose} />}
        <CustomText accessibilityRole="header" type="H3" color={theme.text.primary}>
          {product.name_english || product.product_name}
        </CustomText>
        {description_english ? (
          <ExpandableText
            line={descriptionLines}
            enableShowMore
            enableHighlight
            lessLabel={text('Show_less_in_platfrom')}
            color={theme.text.secondary}>
            {description_english}
          </ExpandableText>
        ) : null}
        <PriceLine product={product} />
        <InfoTagV2 tagConfigs={product.tags ?? []} multiline />
      </SectionCard>
    </>
  );
}

const styles = StyleSheet.create({
  overPicture: {marginTop: -wp(24)},
  prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: wp(8)},
});
