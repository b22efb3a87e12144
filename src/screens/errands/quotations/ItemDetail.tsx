import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Layer} from '@/components/LayerHost';
import {Picture} from '@/components/Picture';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {QuotedItem} from '@/records/errand';
import {normalize, wp} from '@/utils/sizing';

import {priceOf} from './quotationTotal';

const DIALOG = {role: 'dialog', 'aria-modal': true} as const;

type Props = {item: QuotedItem; onClose: () => void};

/** A quoted item with a large picture. */
export function ItemDetail(props: Props) {
  return (
    <Layer>
      <Detail {...props} />
    </Layer>
  );
}

function Detail({item, onClose}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const price = priceOf(item);
  useDismissal(true, onClose);
  const close = () => {
    haptic('impactLight');
    onClose();
  };
  return (
    <Animated.View entering={FadeIn} style={styles.fill}>
      <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.backdrop} />
      <View {...DIALOG} aria-label={item.item_name} style={styles.panel}>
        <Picture source={item.item_image} style={styles.picture} />
        {price !== undefined && (
          <CustomText type="H3" textAlign="center" color={colors.TextSelected}>
            {currency(price)}
          </CustomText>
        )}
        <CustomText type="P1" textAlign="center" color={colors.TextSelected}>
          {item.item_name}
        </CustomText>
        <ButtonV2 size="medium" onPress={close}>
          {text('Close', 'Close')}
        </ButtonV2>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1, justifyContent: 'center', padding: wp(24)},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  panel: {
    gap: wp(12),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  picture: {aspectRatio: 1, borderRadius: normalize(16)},
});
