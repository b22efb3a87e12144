/*
 * Shows suggested products below the cart, as a sideways rail or a wrapping grid. The settings
 * hook decides whether it appears, in which form and with how many columns, while the products and
 * their vendor come from the parent. With the setting off or no products, nothing is drawn, not
 * even the title.
 */
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {useVerticalTheme} from '@/components/theme';
import {useText} from '@/hooks/useText';
import {layouts} from '@/shop/productCard/layouts';
import {Suggestions} from '@/shop/productCard/Suggestions';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {useSuggestionOPsettings} from './experiments';
import type {Suggested} from './useCartSuggestions';

/** With the margins of the cards, the page's own edge. */
const EDGE = wp(12);

/** A rail or a grid under the cart's lines, as the experiment says. */
export function CartLevelProductSuggestion({products = [], vendor}: Suggested) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const {isEnabled, isHorizontal, numOfCols} = useSuggestionOPsettings();
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!isEnabled || products.length === 0) {
    return null;
  }
  // Used by the grid only. If the screen is 390 wide and `wp` changes nothing, two columns give
  // (390 - 24) / 2 - 8 = 175. Rounding down matters: a row even slightly too wide would wrap its
  // last card.
  const width = Math.floor((SCREEN_WIDTH - 2 * EDGE) / numOfCols - wp(8));
  // Any column count other than 3 takes the height of the two-column layout.
  const {height} = layouts[numOfCols === 3 ? 3 : 2];
  return (
    <View style={styles.section}>
      <CustomText
        type="H4"
        color={theme.text.primary}
        accessibilityRole="header"
        style={styles.title}>
        {text('cart_suggestions', 'Goes well with your order')}
      </CustomText>
      {isHorizontal ? (
        <List
          horizontal
          data={products}
          keyExtractor={({id}) => String(id)}
          estimatedItemSize={wp(148)}
          contentContainerStyle={{paddingHorizontal: EDGE}}
          renderItem={({item}) => <Suggestions item={item} vendor={vendor} />}
        />
      ) : (
        <View style={styles.grid}>
          {products.map(item => (
            <Suggestions key={item.id} item={item} vendor={vendor} width={width} height={height} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: 12, marginTop: 20},
  title: {marginHorizontal: wp(16)},
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: EDGE},
});
