import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {ReelVendor} from '@/records/reels';
import {
  REEL_ACTION_GAP,
  REEL_FOOTER_BOTTOM_PADDING,
  REEL_FOOTER_CONTENT_GAP,
  REEL_FOOTER_GAP,
  REEL_FOOTER_PADDING,
  REEL_ICON_BUTTON_SIZE,
} from '@/screens/reels/constants';

import {ProductCard} from './ProductCard';
import {ReelIconButton} from './ReelIconButton';
import {ReelHeartIcon, ReelShareIcon} from './reelIcons';
import {VendorRow} from './VendorRow';

type Props = {
  vendor?: ReelVendor;
  product?: Product;
  isSaved: boolean;
  showSaveButton?: boolean;
  onSavePress: () => void;
  onSharePress: () => void;
  onVendorPress: () => void;
  onProductPress: () => void;
};

export function ReelFooter({vendor, product, isSaved, showSaveButton = true, ...on}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.footer, {paddingBottom: bottom + REEL_FOOTER_BOTTOM_PADDING}]}>
      <View style={styles.actions}>
        {showSaveButton && (
          <ReelIconButton
            testID="save_reel_button"
            accessibilityLabel={text('vendor_card_favourite', 'Favourite')}
            icon={ReelHeartIcon}
            active={isSaved}
            onPress={on.onSavePress}
          />
        )}
        <ReelIconButton
          testID="share_reel_button"
          accessibilityLabel={text('product_share', 'Share')}
          icon={ReelShareIcon}
          onPress={on.onSharePress}
        />
      </View>
      <View style={styles.content}>
        {vendor && <VendorRow vendor={vendor} onPress={on.onVendorPress} />}
        {product && <ProductCard product={product} onPress={on.onProductPress} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    gap: REEL_FOOTER_GAP,
    paddingHorizontal: REEL_FOOTER_PADDING,
  },
  actions: {alignSelf: 'flex-end', width: REEL_ICON_BUTTON_SIZE, gap: REEL_ACTION_GAP},
  content: {gap: REEL_FOOTER_CONTENT_GAP},
});
