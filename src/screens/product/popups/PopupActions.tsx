import {Platform, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import {useText} from '@/hooks/useText';
import {AnimatedIconButton} from '@/screens/product/banner/AnimatedIconButton';
import {ShareAndHeart} from '@/screens/product/banner/ShareAndHeart';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {ProductVendor} from '@/shop/productParams';
import {wp} from '@/utils/sizing';

import {type PopupItem, vendorProperties} from './popupProps';
import {usePopupHeart} from './usePopupHeart';

const ANDROID_SHARE_DELAY_MS = 1000;

type Props = {product: PopupItem; vendor?: ProductVendor; onClose?: () => void};

function shareProduct({product: {share_product_message: message}, vendor, onClose}: Props) {
  haptic('impactLight');
  if (!message) {
    return;
  }
  const open = () =>
    void share(message).catch((error: unknown) => console.warn('Sharing failed:', error));
  if (Platform.OS === 'android') {
    onClose?.();
    setTimeout(open, ANDROID_SHARE_DELAY_MS);
  } else {
    open();
  }
  AnalyticService.recordEvent('Share Product', ATTRIBUTION_TOKENS.shareProduct, {
    ...vendorProperties(vendor),
    message,
  });
}

/** Close, share and heart, over the top of the picture. */
export function PopupActions(props: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const {isFavourite, FavourateProductUpdation} = usePopupHeart(props.product.id, props.onClose);
  return (
    <View pointerEvents="box-none" style={styles.bar}>
      <AnimatedIconButton hasAnimated={false}>
        <CircleButtonV2
          variant="transparent"
          iconColor={theme.text.primary}
          iconName="ri-close-line"
          accessibilityLabel={text('close', 'Close')}
          onPress={() => props.onClose?.()}
        />
      </AnimatedIconButton>
      <AnimatedIconButton hasAnimated={false}>
        <ShareAndHeart
          isFavourite={isFavourite}
          onShare={() => shareProduct(props)}
          onHeart={FavourateProductUpdation}
        />
      </AnimatedIconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: wp(16),
    start: wp(16),
    end: wp(16),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
