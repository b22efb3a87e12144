import {ButtonPrimary} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {RedeemHeader} from '@/screens/coffeeStamps/redeem/RedeemHeader';
import {RedeemProductCard, TILE_WIDTH} from '@/screens/coffeeStamps/redeem/RedeemProductCard';
import {useRedeemDrink} from '@/screens/coffeeStamps/redeem/useRedeemDrink';
import type {KnownVendor} from '@/shop/cart/addRequest';
import {useUnifiedCart} from '@/shop/cart/useUnifiedCart';
import {useOpenProduct} from '@/shop/openProduct';
import {useAppDispatch} from '@/store/hooks';
import {setPendingSegmentSelect} from '@/store/multiCart/multiCartSlice';
import {hasOptions} from '@/utils/productFacts';
import {wp} from '@/utils/sizing';

type Props = {
  /** How many free drinks the customer may take. */
  count: number;
  title?: string;
  products: readonly Product[];
  /** Stands in for what a product does not tell of its vendor. */
  vendor: KnownVendor;
  /** Away from the café's page, which has a switch for this, a new order is one to collect. */
  startsTakeaway?: boolean;
};

function Chooser({count, title, products, vendor, startsTakeaway}: Props) {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const openProduct = useOpenProduct();
  const {colors, isArabic} = useDesignSystem();
  const {isInCart} = useUnifiedCart({isRedeemedByStamps: true});
  const {addFreeDrinkToCart, removeFreeDrinkFromCart} = useRedeemDrink(vendor, {startsTakeaway});

  const drinks = products.map(product => {
    const {id, vendor_id = vendor.id ?? 0, platform_id = vendor.platform_id ?? 0} = product;
    return {
      item: {...product, vendor_id, platform_id},
      checked: isInCart(id, vendor_id, platform_id),
    };
  });
  const chosen = drinks.filter(({checked}) => checked).length;

  function toggle({item, checked}: (typeof drinks)[number]) {
    if (checked) {
      removeFreeDrinkFromCart(item.id, item.vendor_id, item.platform_id);
    } else if (hasOptions(item)) {
      openProduct(item, {
        vendor,
        onRedeemSelection: selection =>
          void addFreeDrinkToCart({...selection, item: {...item, ...selection.item}}),
      });
    } else {
      void addFreeDrinkToCart({item});
    }
  }

  function orderNow() {
    // Baskets of other verticals may stand in front.
    dispatch(setPendingSegmentSelect(drinks[0]?.item.platform_id));
    go('Common', 'Basket');
  }

  return (
    <View style={[styles.chooser, {backgroundColor: colors['surface/brand-tint']}]}>
      <RedeemHeader
        title={title ?? text('yay_you_ve_got_free_drink', "Yay! You've got free drink")}
        count={count}
      />
      <List
        horizontal
        data={drinks}
        keyExtractor={({item}) => String(item.id)}
        estimatedItemSize={TILE_WIDTH}
        gap={wp(8)}
        contentContainerStyle={styles.inset}
        renderItem={({item: drink}) => (
          <RedeemProductCard
            product={drink.item}
            checked={drink.checked}
            disabled={!drink.checked && chosen >= count}
            onToggle={() => toggle(drink)}
          />
        )}
      />
      {chosen > 0 && (
        <View style={styles.inset}>
          <ButtonPrimary
            fullWidth
            arabic={isArabic}
            label={text('stamps_order_now', 'Order Now')}
            onPress={orderNow}
          />
        </View>
      )}
    </View>
  );
}

/** The drinks that a full card pays for. A tile is ticked while its free line is in the cart. */
export function RedeemFreeDrink(props: Props) {
  return props.count > 0 && props.products.length > 0 && <Chooser {...props} />;
}

const styles = StyleSheet.create({
  chooser: {
    gap: wp(12),
    marginTop: wp(16),
    marginBottom: wp(8),
    paddingVertical: wp(16),
    borderRadius: wp(24),
  },
  inset: {paddingHorizontal: wp(16)},
});
