import {StyleSheet, TouchableOpacity, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {placeOf} from '@/shop/products/productActions';
import {ProductRail} from '@/shop/products/ProductRail';
import {getItemQuantity} from '@/shop/productTile/quantities';
import {TitledSection} from '@/shop/TitledSection';
import {useReadState} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {assistantMark, type LandingPage} from './landingPage';
import {TopProductsSkeleton} from './skeletons';

const TILE = wp(96);
const APPEARING = FadeIn.duration(280);

const ICONS: Partial<Record<string, string>> = {
  lastOrdered: 'restart-line',
  topSavers: 'percent-fill',
};

const getTheIcon = (key: string, color?: string) => (
  <Icon name={ICONS[key] ?? 'fire-line'} size={19} color={color} />
);

/** The vendor's best sellers, and the ways to his other groups of products. */
export function TopProductSection({title, page}: {title?: string; page: LandingPage}) {
  const text = useText();
  const go = useGo();
  const readState = useReadState();
  const {addOne} = useAddToCart();
  const {status, reply: group, retry} = page.topProducts;

  function openGroup(buttonDetails: {key: string}, pageTitle = '') {
    const vendor_name = page.vendor.name_english ?? '';
    go('Common', 'ProductSearch', {
      categoryPlaceHolder: true,
      vendor_id: page.vendorId,
      buttonDetails,
      platform_name_english: vendor_name,
      vendor_name,
      listItems: [{}],
      pageTitle,
      cpc_id: page.params.cpc_id,
      outofzone: page.params.outofzone ?? false,
      ...assistantMark(page),
    });
  }

  function onSeeAllClicked() {
    haptic('impactLight');
    openGroup({key: group?.key || 'topSelling'}, group?.label);
  }

  const addFirstPiece = (product: Product) =>
    addOne(product, page.vendor, 'Vendor Landing Page', {
      event: getItemQuantity(readState().cart.items, product.id) === 0 && {
        ...placeOf(product),
        'Cuisine Name': product.slogan_tag_english ?? '',
        Category: '',
        Quantity: '1',
      },
      sendToFirebase: true,
    });

  if (!group) {
    return (
      <TitledSection title={title}>
        {status === 'failed' ? (
          <ButtonV2
            size="small"
            variant="secondary"
            icon="restart-line"
            onPress={retry}
            style={styles.retry}>
            {text('retry', 'Try again')}
          </ButtonV2>
        ) : (
          <TopProductsSkeleton tile={TILE} />
        )}
      </TitledSection>
    );
  }
  if (group.products.length === 0) {
    return null;
  }
  return (
    <TitledSection title={group.label || title} onSeeAll={onSeeAllClicked}>
      <Animated.View entering={APPEARING}>
        <ProductRail
          name={group.label ?? ''}
          products={group.products}
          size={TILE}
          hideVendorName
          actions={{cartValidationFunc: addFirstPiece, callDetails: page.callDetails}}
        />
        <View style={styles.buttons}>
          {group.buttons.slice(0, 2).map(button => (
            <TouchableOpacity
              key={button.key}
              accessibilityRole="button"
              onPress={() => openGroup(button, button.label)}
              style={styles.button}>
              {getTheIcon(button.key, button.iconColor)}
              <CustomText type="P2_MEDIUM" line={1}>
                {button.label}
              </CustomText>
            </TouchableOpacity>
          ))}
        </View>
      </Animated.View>
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  retry: {alignSelf: 'center', marginVertical: wp(24)},
  buttons: {flexDirection: 'row', gap: wp(8), paddingHorizontal: wp(16)},
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    height: wp(44),
    marginTop: wp(12),
    borderRadius: 100,
    backgroundColor: colors.background,
  },
});
