import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {EmptyScreen} from '@/components/EmptyScreen';
import {usePopUpAlert} from '@/components/feedback';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useRowGuard} from '@/components/secondPress';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {useTimeLeft} from '@/screens/tamween/session/SessionButton';
import {useRequestNewToken} from '@/screens/tamween/shared/useRequestNewToken';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectAllTamweenCart,
  selectTamweenIsTimeout,
  tamweenClearCart,
} from '@/store/tamween/tamweenSlice';
import {normalize, wp} from '@/utils/sizing';

import {TamweenCartCard} from './TamweenCartCard';
import {useTamweenCheckout} from './useTamweenCheckout';

/** The ration card's cart, on its way to the checkout of every order. */
export default function TamweenCartScreen() {
  const text = useText();
  const navigation = useNavigation();
  const lines = useAppSelector(selectAllTamweenCart);
  useRowGuard(lines.length);
  const isTimeout = useAppSelector(selectTamweenIsTimeout);
  const timeLeft = useTimeLeft();
  const {trigger} = useRequestNewToken();
  const {handleCheckout, isLoading} = useTamweenCheckout();
  const handleClearTamweenCart = useClearCart();
  const handleGoToProducts = () => {
    haptic();
    navigation.navigate('TAMWEEN_NAVIGATOR', {screen: 'TAMWEEN_PRODUCTS_SCREEN'});
  };
  const addMore = text('add_more', 'Add more');
  const checkout = text('checkout', 'Checkout');

  if (lines.length === 0) {
    return (
      <Page title={text('view_basket', 'View Basket')}>
        <EmptyScreen
          icon="shopping-bag"
          placeholderObject={{
            title: text('cart_empty_title', 'Your basket is empty'),
            message: text('cart_empty_message', 'What you add will wait for you here.'),
            show_primary_btn: true,
            primary_btn_text: addMore,
          }}
          onPrimaryClicked={handleGoToProducts}
        />
      </Page>
    );
  }
  return (
    <Page
      title={text('tamween', 'Tamween')}
      action={
        <CircleButtonV2
          variant="secondary"
          iconName="delete-bin"
          accessibilityLabel={text('cart_clear', 'Clear the basket')}
          onPress={handleClearTamweenCart}
        />
      }
      footer={
        <PageFooter>
          <View style={styles.buttons}>
            <ButtonV2 flex size="medium" variant="secondary" onPress={handleGoToProducts}>
              {addMore}
            </ButtonV2>
            <ButtonV2
              flex
              size="medium"
              isLoading={isLoading}
              accessibilityLabel={`${checkout}, ${text('tamween_time_left', 'Time left')} ${timeLeft}`}
              onPress={isTimeout ? trigger : handleCheckout}
              customLabel={
                <View style={styles.checkout}>
                  <CustomText type="P1_BOLD" line={1} color={colors.white}>
                    {checkout}
                  </CustomText>
                  <View style={styles.time}>
                    <CustomText type="P3_BOLD" color={colors.white}>
                      {timeLeft}
                    </CustomText>
                  </View>
                </View>
              }
            />
          </View>
        </PageFooter>
      }>
      <PageList<CartProduct>
        data={lines}
        keyExtractor={line => String(line.id)}
        renderItem={({item}) => <TamweenCartCard item={item} />}
      />
    </Page>
  );
}

function useClearCart() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openAlert, closeAlert} = usePopUpAlert();
  return () => {
    haptic();
    openAlert({
      title: text('confirm_clear_tamween_cart', 'Are you sure you want to clear Tamween cart?'),
      footerType: 'horizontal',
      buttons: [
        {
          label: text('yes', 'Yes'),
          onPress() {
            haptic();
            dispatch(tamweenClearCart());
            closeAlert();
          },
        },
        {
          label: text('cancel', 'Cancel'),
          variant: 'secondary',
          onPress() {
            haptic();
            closeAlert();
          },
        },
      ],
    });
  };
}

const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', gap: wp(8)},
  checkout: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  time: {
    paddingHorizontal: wp(8),
    paddingVertical: wp(2),
    borderRadius: normalize(12),
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
