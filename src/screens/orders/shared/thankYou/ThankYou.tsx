import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {withNumber} from '@/i18n/bidi';
import type {OrderTrackReply} from '@/records/orderTrack';
import {ThankYouPageImages} from '@/screens/orders/shared/ThankYouPageImages';

import {useHomeReturn} from './useHomeReturn';

type Props = {
  /** None until it has come. */
  dataRepsonce?: Pick<
    OrderTrackReply,
    'data' | 'Please_wait_your_order_is_currently_being_processed'
  >;
  orderId: number | string;
  onModalClose: () => void;
  /** Above the buttons. */
  children?: ReactNode;
};

export function ThankYou({dataRepsonce: reply, orderId, onModalClose, children}: Props) {
  const order = reply?.data;
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const {goHome, reloadShippingHome} = useHomeReturn();

  function close() {
    onModalClose();
    reloadShippingHome();
  }
  return (
    <View style={[styles.page, {paddingBottom: bottom + 16}]}>
      <View style={styles.grabber} />
      <CustomText type="P2_MEDIUM" color={colors.TextUnselected}>
        {withNumber(text('order_id_in_tank_you', 'Order ID #'), orderId)}
      </CustomText>
      <ThankYouPageImages.order_sucess_track width={65} height={65} />
      {order ? (
        <View>
          {!order.isTakeAwayOrder && (
            <CustomText type="P2_MEDIUM" textAlign="center" color={colors.TextUnselected}>
              {order.eta_label_for_thank_you || text('until_delivered', 'Until Delivered')}
            </CustomText>
          )}
          <CustomText fontSize={28} fontWeight={isRTL() ? '700' : '900'} textAlign="center">
            {order.eta_for_thank_you}
          </CustomText>
        </View>
      ) : (
        <Bone width={150} height={60} radius={16} />
      )}
      <CustomText type="P1" textAlign="center">
        {reply?.Please_wait_your_order_is_currently_being_processed ||
          text('track_processing', 'Please wait, your order is currently being processed.')}
      </CustomText>
      {children}
      <View style={styles.buttons}>
        <ButtonV2
          flex
          variant="surface_secondary"
          onPress={() => {
            close();
            goHome();
          }}
          style={styles.pill}>
          {text('Home_for_menu', 'Home')}
        </ButtonV2>
        {!order?.is_without_delivery && (
          <ButtonV2 flex onPress={close} style={styles.pill}>
            {text('Track_Button_title_in_thank_you_page', 'Track Order')}
          </ButtonV2>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingTop: 8},
  grabber: {width: 36, height: 5, borderRadius: 3, backgroundColor: colors.border},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: 8, marginTop: 4},
  pill: {height: 52, paddingVertical: 0},
});
