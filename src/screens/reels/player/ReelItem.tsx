import {useIsFocused} from '@react-navigation/native';
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {Gradient} from '@/components/Gradient';
import type {Reel} from '@/records/reels';
import {REEL_BOTTOM_GRADIENT_HEIGHT} from '@/screens/reels/constants';

import {LIGHT} from './overVideo';
import {ReelFooter} from './ReelFooter';
import {ReelVideo} from './ReelVideo';
import {useReelNavigation} from './useReelNavigation';
import {useReelSave} from './useReelSave';

type Props = {item: Reel; isActive: boolean};

/** One page of the player. */
export const ReelItem = memo(function ReelItem({item: reel, isActive}: Props) {
  const {vendor} = reel;
  const [product] = reel.products;
  const isFocused = useIsFocused();
  const {isSaved, handleSavePress, isLogin} = useReelSave({product});
  const ways = useReelNavigation({reel, product, vendor});
  return (
    <View aria-hidden={!isActive} testID={isActive ? 'reel_active' : undefined} style={styles.page}>
      <ReelVideo reel={reel} isActive={isActive} isFocused={isFocused} />
      <Gradient
        colors={[LIGHT['surface/base-inverse-transparent'], LIGHT['surface/base-inverse']]}
        style={styles.shade}
      />
      <ReelFooter
        vendor={vendor}
        product={product}
        isSaved={isSaved}
        showSaveButton={isLogin && product !== undefined}
        onSavePress={handleSavePress}
        onSharePress={ways.handleSharePress}
        onVendorPress={ways.handleVendorPress}
        onProductPress={ways.handleProductPress}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: {flex: 1},
  shade: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: REEL_BOTTOM_GRADIENT_HEIGHT,
    pointerEvents: 'none',
  },
});
