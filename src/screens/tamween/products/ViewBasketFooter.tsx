import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import {recordTamween} from '@/screens/tamween/shared/events';
import {useAppSelector} from '@/store/hooks';
import {selectAllTamweenCart, selectTamweenTotal} from '@/store/tamween/tamweenSlice';
import {normalize, wp} from '@/utils/sizing';

/** Leads to the cart, and tells its lines and what they cost. */
export function ViewBasketFooter() {
  const text = useText();
  const navigation = useNavigation();
  const {currency} = useCurrencyFormatter();
  const itemCount = useAppSelector(state => selectAllTamweenCart(state).length);
  const amount = currency(useAppSelector(selectTamweenTotal));
  const label = text('view_basket', 'View Basket');

  function viewBasket() {
    haptic();
    navigation.navigate('TAMWEEN_NAVIGATOR', {screen: 'TAMWEEN_CART_SCREEN'});
    recordTamween('dazura_view_basket', 'TAMWEEN_PRODUCTS_SCREEN');
  }

  return (
    <PageFooter>
      {itemCount === 0 ? (
        <ButtonV2 size="medium" disabled>
          {label}
        </ButtonV2>
      ) : (
        <ButtonV2
          size="medium"
          accessibilityLabel={`${label}, ${formatNumber(itemCount)}, ${amount}`}
          onPress={viewBasket}
          customLabel={
            <View style={styles.row}>
              <View style={styles.badge}>
                <CustomText type="P3_BOLD" color={colors.primary}>
                  {formatNumber(itemCount)}
                </CustomText>
              </View>
              <CustomText type="P1_BOLD" color={colors.white} line={1} style={styles.label}>
                {label}
              </CustomText>
              <CustomText type="P1_BOLD" color={colors.white}>
                {amount}
              </CustomText>
            </View>
          }
        />
      )}
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: normalize(24),
    height: normalize(24),
    paddingHorizontal: wp(6),
    borderRadius: normalize(12),
    backgroundColor: colors.white,
  },
  label: {flex: 1},
});
