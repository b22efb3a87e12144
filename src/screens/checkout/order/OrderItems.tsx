import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {leftToRight, listed} from '@/i18n/bidi';
import type {CartProduct} from '@/records/cart';
import {totalOf} from '@/store/cart/lines';
import {cents} from '@/utils/price/cents';

/** From so many lines on, the list starts folded. */
const MANY_LINES = 15;

const subItemsNames = ({adonsList, removeList, optionList}: CartProduct) =>
  listed([
    ...[...adonsList, ...removeList].map(extra => extra.name_english || extra.name),
    ...optionList.flatMap(group => group.options.map(option => option.english_name)),
  ]);

/** A price may have changed since the line joined its cart. A cent a line is only rounding. */
function agreesWith(subtotal: number, lines: CartProduct[]) {
  const paid = lines.filter(line => !line.is_redeemed_by_stamps);
  return Math.abs(cents(totalOf(paid)) - cents(subtotal)) <= lines.length;
}

/** What is being paid for. The lines show no prices that the bill's `subtotal` contradicts. */
export function OrderItems({lines, subtotal}: {lines: CartProduct[]; subtotal?: number}) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const [isUnfolded, setUnfolded] = useState(false);
  const isLong = lines.length >= MANY_LINES;
  const hasPrices = !subtotal || agreesWith(subtotal, lines);
  const isHidenProducts = isLong && !isUnfolded;
  return (
    <Card
      title={`${text('products_list_title_in_placeorder', 'Items')} (${lines.length})`}
      end={
        isLong && (
          <ButtonV2 size="xs" variant="secondary" onPress={() => setUnfolded(!isUnfolded)}>
            {isUnfolded ? text('checkout_hide_items', 'Hide') : text('view_items', 'View items')}
          </ButtonV2>
        )
      }>
      {!isHidenProducts &&
        lines.map((line, index) => (
          <View key={`${line.id}-${index}`} style={styles.line}>
            <CustomText type="P2_MEDIUM" color={colors.primary} style={styles.quantity}>
              {isRTL() ? leftToRight(`× ${line.quantity}`) : `${line.quantity} ×`}
            </CustomText>
            <View style={styles.names}>
              <CustomText type="P2_MEDIUM" line={2}>
                {line.name_english}
              </CustomText>
              {subItemsNames(line) ? (
                <CustomText type="P3" line={2} color={colors.TextUnselected}>
                  {subItemsNames(line)}
                </CustomText>
              ) : null}
            </View>
            <CustomText type="P2_MEDIUM">
              {line.is_redeemed_by_stamps
                ? text('vendor_fee_free', 'Free')
                : hasPrices && currency(line.itemTotal, {cents: true})}
            </CustomText>
          </View>
        ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  quantity: {minWidth: 24},
  names: {flex: 1, alignItems: 'flex-start'},
});
