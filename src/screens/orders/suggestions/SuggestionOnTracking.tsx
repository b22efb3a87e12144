import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {AppFastImage} from '@/components/images/AnimatedFastImage';
import {List} from '@/components/List';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {ProductCardWithCounter} from '@/shop/productCard/ProductCardWithCounter';
import {wp} from '@/utils/sizing';

import {type SuggestedFor, useSuggestedProducts} from './useSuggestedProducts';

type Props = SuggestedFor & {title?: string; description?: string};

const CARD = {width: wp(96), height: wp(164)};

/** The best sellers of an order's vendor, as a card of its own; nothing while there are none. */
export function SuggestionOnTracking({title, description, ...order}: Props) {
  const text = useText();
  const {products, vendor, openProduct} = useSuggestedProducts(order);
  if (products.length === 0) {
    return null;
  }
  return (
    <SectionCard fullFlow rowGap={12}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <CustomText type="ABC_GRAVITY_20" accessibilityRole="header" color={colors.TextSelected}>
            {title || text('shop_while_you_wait', 'Shop while you wait')}
          </CustomText>
          <CustomText type="P2" color={colors.TextUnselected}>
            {description || text('shop_while_you_wait_line', 'Check out these best sellers')}
          </CustomText>
        </View>
        {vendor?.logo ? (
          <View style={[styles.logo, styles.frame]}>
            <AppFastImage enableOverlay source={vendor.logo} style={styles.logo} />
          </View>
        ) : null}
      </View>
      <List
        horizontal
        data={products}
        keyExtractor={({id}) => String(id)}
        estimatedItemSize={CARD.width}
        gap={12}
        contentContainerStyle={styles.rail}
        renderItem={({item}) => (
          <ProductCardWithCounter
            useDefaultTheme
            item={item}
            columns={3}
            onPress={openProduct}
            {...CARD}
          />
        )}
      />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16},
  texts: {flex: 1, gap: 2},
  logo: {width: wp(48), height: wp(48), borderRadius: 12},
  // The overlay takes all the room that it is given.
  frame: {overflow: 'hidden'},
  rail: {paddingHorizontal: 16},
});
