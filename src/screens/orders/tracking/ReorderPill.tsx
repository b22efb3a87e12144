import {StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';
import {hasFailed} from '@/screens/orders/shared/status/trackState';
import {useReorder} from '@/shop/cart/useReorder';
import {wp} from '@/utils/sizing';

/** Puts the tracked order into its cart again. Rations are only sold to who is signed in with the card. */
export function useReorderTracked() {
  const go = useGo();
  const {reorder, isBusy} = useReorder({screenName: 'Order Track'});
  function AddToCartAllProductsFromThisOrder({data, order_details}: OrderTrackReply) {
    const {vendor_id, vendor_name, DesignType, platform_id} = order_details;
    haptic('impactLight');
    if (order_details.isTamweenOrder) {
      go('Common', 'TAMWEEN_NAVIGATOR');
    } else {
      const vendor = {vendor_id, vendor_name, DesignType, platform_id};
      reorder({order_id: data.id, ...vendor, hasFailed: hasFailed(data)});
    }
  }
  return {AddToCartAllProductsFromThisOrder, isBusy};
}

export function ReorderPill({reply}: {reply: OrderTrackReply}) {
  const text = useText();
  const {AddToCartAllProductsFromThisOrder, isBusy} = useReorderTracked();
  return (
    <ButtonV2
      variant="default"
      size="x"
      icon="restart-line"
      isLoading={isBusy}
      onPress={() => AddToCartAllProductsFromThisOrder(reply)}
      style={styles.pill}
      labelStyle={styles.label}>
      {text('track_order_again', 'Order again')}
    </ButtonV2>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    width: '100%',
    minWidth: wp(311),
    height: wp(40),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: colors.border,
  },
  label: {textTransform: 'capitalize'},
});
