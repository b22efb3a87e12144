import {useIsFocused} from '@react-navigation/native';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CheckBox} from '@/components/form/CheckBox';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {PayLaterBasketPromo} from '@/payment/payLater/PayLaterBasketPromo';
import {usePayLaterBasketCheck} from '@/payment/payLater/usePayLaterBasketCheck';
import {roundToCents} from '@/utils/price/cents';
import {hp, wp} from '@/utils/sizing';

import type {HubList} from './useHubList';

/** Above the cards: whether the selection can be paid later, and the row that selects all. */
export function ListHeading({list}: {list: HubList}) {
  const text = useText();
  const lines = list.selectedBaskets.flatMap(({items}) => items);
  const {showPromo, widget, ineligibleMessage} = usePayLaterBasketCheck(
    roundToCents(list.payableTotal),
    list.selectedBaskets.map(basket => basket.vendorId),
    lines.map(line => line.productId),
    {screenFocused: useIsFocused(), enabled: list.isTogether},
  );
  return (
    <View>
      {showPromo && (
        <PayLaterBasketPromo
          widget={widget}
          ineligibleMessage={ineligibleMessage}
          variant="elevated"
          style={styles.promo}
        />
      )}
      {list.selectable.length > 1 && (
        <Pressable
          accessibilityRole="checkbox"
          aria-checked={list.areAllSelected}
          onPress={list.toggleAll}
          style={styles.selectAll}>
          <CustomText type="P2_BOLD" color={colors.TextSelected}>
            {text('select_all', 'Select All')}
          </CustomText>
          <CheckBox isChecked={list.areAllSelected} variant="primary" />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  promo: {marginBottom: hp(12)},
  selectAll: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: hp(4),
    paddingBottom: hp(16),
    paddingHorizontal: wp(16),
  },
});
