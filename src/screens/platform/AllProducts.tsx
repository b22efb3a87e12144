import {type RouteProp, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import TopNavBarV2 from '@/components/headers/TopNavBarV2';
import {List} from '@/components/List';
import {SectionCard} from '@/components/SectionCard';
import {BG_DEFAULT} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import type {CommonParams} from '@/navigation/params';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {tileActions, useMarketplaceProductActions} from '@/shop/products/productActions';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import {useAppSelector} from '@/store/hooks';
import {productImageValidation} from '@/utils/pictures';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

const COLUMNS = 3;
const SIDE = 6;
const TILE = (SCREEN_WIDTH - (COLUMNS + 1) * SIDE) / COLUMNS;

/** Every product of the section that it is opened with. It asks for nothing. */
export default function AllProducts() {
  const section = useRoute<RouteProp<CommonParams, 'AllProducts'>>().params?.item;
  const go = useGo();
  const actions = useMarketplaceProductActions('All Products');
  const hasLegacyLines = useAppSelector(state => state.cart.items.length > 0);
  return (
    <View style={styles.page}>
      <TopNavBarV2 isBackEnabled title={section?.Header} />
      <SectionCard fullFlow noVerticalMargin style={styles.card}>
        <List
          data={section?.items ?? []}
          numColumns={COLUMNS}
          keyExtractor={(_, index) => String(index)}
          estimatedItemSize={TILE + wp(70)}
          gap={10}
          columnGap={SIDE}
          contentContainerStyle={styles.grid}
          renderItem={({item}) => (
            <RenderProductsInsidePlatform
              RowItem={item}
              width={TILE}
              ProductImageValidation={productImageValidation}
              {...tileActions(actions)}
            />
          )}
        />
      </SectionCard>
      <ProgressCart overlay onPress={hasLegacyLines ? () => go('Common', 'Cart') : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: BG_DEFAULT},
  card: {
    flex: 1,
    marginTop: wp(10),
    overflow: 'hidden',
    borderBottomStartRadius: 0,
    borderBottomEndRadius: 0,
  },
  // The last row can be lifted clear of the cart button.
  grid: {paddingHorizontal: SIDE, paddingTop: wp(12), paddingBottom: hp(160)},
});
