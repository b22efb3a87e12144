import {Pressable, StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {useOpenProduct} from '@/shop/openProduct';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {hp} from '@/utils/sizing';

import {GradientBlur} from './GradientBlur';

const SIDE = hp(80);
const GAP = hp(12);

/** A restaurant's signature dishes, along the lower edge of its picture. */
export function ProductListInsideCard({vendor, products}: {vendor: Vendor; products: Product[]}) {
  const openProduct = useOpenProduct();
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);

  const open = (dish: Product) =>
    openProduct(dish, {
      vendor,
      event: {
        'Vendor name': vendor.name_english,
        'Product id': dish.id,
        'Catergory ID': dish.category_id ?? '',
        'Product name': dish.name_english,
        'Screen Name': 'PRIME_VERTICAL',
      },
    });

  return (
    <>
      <GradientBlur style={styles.blur} />
      <List
        horizontal
        data={products}
        keyExtractor={({id}) => String(id)}
        estimatedItemSize={SIDE}
        gap={GAP}
        contentContainerStyle={styles.strip}
        renderItem={({item}) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={item.name_english}
            onPress={() => open(item)}>
            <Picture source={productPicture(item, imageUrl)} style={styles.dish} />
          </Pressable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  blur: {position: 'absolute', start: 0, end: 0, bottom: 0, height: hp(100)},
  strip: {paddingHorizontal: GAP, paddingBottom: GAP},
  dish: {width: SIDE, height: SIDE, borderRadius: hp(16), backgroundColor: 'rgba(0,0,0,.6)'},
});
