import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import type {Product} from '@/records/product';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {ProductCardWithCounter} from '@/shop/productCard/ProductCardWithCounter';
import {normalize, wp} from '@/utils/sizing';

type Props = {
  onProductPress: (product: Product) => void;
  handleOnIncrement: (product: Product) => void;
};

export function SimilarProductsList({onProductPress, handleOnIncrement}: Props) {
  const {theme} = useVerticalTheme();
  const {horizontalList} = useProductDetailsContext().state;
  if (!horizontalList?.items.length) {
    return null;
  }
  return (
    <View style={styles.rail}>
      {horizontalList.title ? (
        <CustomText
          accessibilityRole="header"
          type="AEONIK_BLACK"
          fontSize={normalize(20)}
          lineHeight={normalize(28)}
          color={theme.text.primary}
          style={styles.inset}>
          {horizontalList.title}
        </CustomText>
      ) : null}
      <List
        horizontal
        data={horizontalList.items}
        keyExtractor={item => String(item.id)}
        estimatedItemSize={wp(140)}
        gap={wp(10)}
        contentContainerStyle={styles.inset}
        renderItem={({item}) => (
          <ProductCardWithCounter
            item={item}
            width={wp(140)}
            height={wp(220)}
            onPress={onProductPress}
            onAddToCart={handleOnIncrement}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rail: {gap: wp(12), paddingTop: wp(8)},
  inset: {paddingHorizontal: wp(16)},
});
