import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useModalizeAlert} from '@/components/feedback';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {MissingProduct} from '@/records/alternatives';
import {useAppDispatch} from '@/store/hooks';
import {addRemovedItem, moveOn} from '@/store/suggestions/suggestionsSlice';

/** The product that the vendor has run out of, and the way to do without it. */
export function MissingItem({item}: {item: MissingProduct}) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const dispatch = useAppDispatch();
  const {openAlert, closeAlert} = useModalizeAlert();

  function remove() {
    dispatch(addRemovedItem(item));
    closeAlert();
    dispatch(moveOn());
  }

  const askToRemove = () =>
    openAlert({
      title: text('Remove_Item', 'Remove item'),
      message: text('remove_item_msg'),
      primaryButton: {label: text('Remove', 'Remove'), onPress: remove},
    });

  return (
    <View style={[styles.row, styles.card]}>
      <View style={styles.tile}>
        <Picture source={item.product_image} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <View style={styles.row}>
          <CustomText type="P2_BOLD" color="#FF4443" style={styles.quantity}>
            {isRTL() ? ` x ${item.quantity}` : `${item.quantity} x `}
          </CustomText>
          <CustomText type="P2_MEDIUM" line={1} style={styles.name}>
            {item.product_name}
          </CustomText>
        </View>
        <View style={[styles.row, styles.facts]}>
          {item.product_price !== undefined && (
            <CustomText type="P3_MEDIUM" color={colors.TextUnselected}>
              {currency(item.product_price, {cents: true, codeLast: true})}
            </CustomText>
          )}
          <CustomText type="P3" color="#8A94A8">
            {text('product_out_of_stock', 'Out of stock')}
          </CustomText>
        </View>
      </View>
      <Pressable accessibilityRole="button" onPress={askToRemove} style={[styles.row, styles.pill]}>
        <CustomText type="P3_BOLD">{text('remove', 'Remove')}</CustomText>
        <Icon name="ri-close-line" size={20} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  card: {gap: 12, marginTop: 8, padding: 16, borderRadius: 24, backgroundColor: colors.white},
  tile: {padding: 8, borderRadius: 12, backgroundColor: BG_DEFAULT},
  picture: {width: 32, height: 32, borderRadius: 6},
  texts: {flex: 1, gap: 2},
  quantity: {flexShrink: 0, writingDirection: 'ltr'},
  name: {flex: 1},
  facts: {flexWrap: 'wrap', columnGap: 8},
  pill: {
    gap: 2,
    paddingVertical: 8,
    paddingStart: 12,
    paddingEnd: 8,
    borderRadius: 20,
    backgroundColor: BG_DEFAULT,
  },
});
