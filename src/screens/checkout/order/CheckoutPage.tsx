import type {ReactNode} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';

import {Announcements} from '@/components/feedback/Announcements';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {CardBones, LoadFailure, Waiting} from '@/components/LoadStates';
import {PageScroll} from '@/components/PageBody';
import {HasUsualLook} from '@/components/theme/useVerticalTheme';
import {BG_DEFAULT} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {CheckoutLoader} from '@/screens/checkout/shared/sections/notices/CheckoutLoader';
import {PaymentConfirmationSheet} from '@/screens/checkout/shared/sections/notices/PaymentConfirmationSheet';
import {CouponBanner} from '@/screens/checkout/shared/sections/promo/CouponBanner';
import {TreasureProgress} from '@/shop/cart/progress/TreasureProgress';
import {useAppSelector} from '@/store/hooks';
import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';

import {OrderSections} from './OrderSections';
import type {OrderCheckout} from './useOrderCheckout';

/** The cards show in the footer's corners. */
const FOOTER_LIFT = 20;

type Props = {checkout: OrderCheckout; footer: ReactNode};

/** The frame of both order checkouts; they differ in the footer. */
export function CheckoutPage({checkout, footer}: Props) {
  const text = useText();
  const {isLoading, PaymentConfirmation} = useAppSelector(selectOrderPlacing);
  const {order, reply, promo, schedule, payment} = checkout;
  const retry = () => void checkout.refresh();
  return (
    <HasUsualLook value>
      <View style={styles.page}>
        <TopNavbarV3
          disableShadow
          left="go_back"
          title={text('checkout', 'Checkout')}
          subtitle={order.baskets.map(({vendorName}) => vendorName).join(' · ')}
        />
        {reply ? (
          <KeyboardAvoidingView behavior="padding" style={styles.body}>
            <View style={styles.body}>
              <PageScroll
                testID="place_order_scroll"
                bounces={false}
                contentContainerStyle={styles.sections}>
                <OrderSections checkout={checkout} />
              </PageScroll>
              <Announcements announcement={reply.app_annoucement ?? null} />
            </View>
            <View style={styles.footer}>{footer}</View>
          </KeyboardAvoidingView>
        ) : isLoading ? (
          <Waiting onRetry={retry}>
            <CardBones />
          </Waiting>
        ) : (
          <LoadFailure message="" onRetry={retry} />
        )}
        <PaymentLayers
          payment={payment}
          payLabel={reply?.isCharity ? text('PLACE_ORDER_FOR_CHARITY') : undefined}
          aboveCardButton={
            reply?.isTreasureApplied && <TreasureProgress infoOnly lines={order.cartLines} />
          }
        />
        <CheckoutLoader
          key={checkout.tries}
          isLoading={Boolean(reply) && (isLoading || promo.isRefilling || schedule.isAwaited)}
        />
        <CouponBanner reply={reply} />
        <PaymentConfirmationSheet
          confirmation={PaymentConfirmation.confirmation}
          onConfirmPressed={checkout.handleConfirmPressed}
          onCancel={checkout.handleConfirmCancelled}
        />
      </View>
    </HasUsualLook>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: BG_DEFAULT},
  body: {flex: 1},
  sections: {paddingBottom: 16 + FOOTER_LIFT},
  footer: {marginTop: -FOOTER_LIFT},
});
