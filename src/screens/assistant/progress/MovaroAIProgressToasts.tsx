import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

import {ProgressToastRow} from './ProgressToastRow';
import {useCartSubtotal, useMovaroAIChallenge, useMovaroAIFreeDelivery} from './useCartProgress';

const CHALLENGE = '#9719B9';

/** What the cart earns when it grows a little, above the composer. */
export function MovaroAIProgressToasts() {
  const freeDelivery = useMovaroAIFreeDelivery();
  const challenge = useMovaroAIChallenge();
  const subtotal = useCartSubtotal();
  // A row stays mounted while it is hidden: it remembers from where the cart has grown.
  return (
    <View style={styles.rows}>
      <ProgressToastRow
        progressItem={freeDelivery}
        subtotal={subtotal}
        color={colors.app.pro.main}
        iconQualified="gift-fill"
        iconDefault="e-bike-2-fill"
      />
      <ProgressToastRow
        progressItem={challenge}
        subtotal={subtotal}
        color={CHALLENGE}
        iconQualified="gift-fill"
        iconDefault="gift-line"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: {gap: hp(8), paddingHorizontal: wp(16), pointerEvents: 'box-none'},
});
