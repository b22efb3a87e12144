import {StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import type {CartProduct} from '@/records/cart';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

export function LinePicture({line}: {line: CartProduct}) {
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const freeDrink = useAppSelector(
    state => state.splash.splashData.stamps_config?.image_assets?.free_drink_icon,
  );
  return (
    <View style={styles.picture}>
      <Picture source={productPicture(line, imageUrl)} style={styles.picture} />
      <View style={[styles.picture, styles.veil]} />
      {line.is_redeemed_by_stamps && freeDrink ? (
        <Picture source={freeDrink} resizeMode="contain" style={styles.badge} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {width: wp(64), height: wp(64), borderRadius: 16},
  veil: {position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.05)'},
  badge: {position: 'absolute', top: -10, end: -10, width: 36, height: 36},
});
