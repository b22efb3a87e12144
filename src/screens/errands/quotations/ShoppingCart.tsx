import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import type {QuotedItem, ServiceQuotation} from '@/records/errand';
import {wp} from '@/utils/sizing';

import {ItemDetail} from './ItemDetail';
import {QuotedItemRow} from './QuotedItemRow';
import {useCheckQuotation} from './useCheckQuotation';
import {useSelection} from './useSelection';

type Props = {
  orderId: number;
  quotation: ServiceQuotation;
  /** The first quotation of the errand: its items are chosen at the start in every card. */
  selected: ServiceQuotation;
  service_type: number;
};

/** One shop's offer for the list. */
export function ShoppingCart({orderId, quotation, selected, service_type}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {chosen, toggleItemSelection, subtotal, total, selected_quotation} = useSelection(
    orderId,
    quotation,
    selected,
  );
  const {continueCheckout, isBusy} = useCheckQuotation(orderId, service_type);
  const [shown, setShown] = useState<QuotedItem>();
  const isEmpty = !selected_quotation.items.some(item => item.selected);

  const proceedCheckout = () => {
    haptic('impactLight');
    void continueCheckout(selected_quotation);
  };
  const sums = [
    [text('sbttl_qtn', 'Subtotal'), subtotal],
    [text('Delivery_Charge_in_placeorder', 'Delivery fee'), quotation.delivery_charge],
    [text('srvc_chrg_qtn', 'Service fee'), quotation.service_charge],
  ] as const;
  return (
    <Card>
      <CustomText type="P3_MEDIUM" color={colors.TextUnselected}>
        {`${text('page_title_quotation_BD', 'Offer')} ${leftToRight(`#${quotation.id}`)}`}
      </CustomText>
      <View style={styles.vendor}>
        <Picture source={quotation.vendor_logo} style={styles.logo} />
        <View style={styles.fill}>
          <CustomText type="H4" line={2} accessibilityRole="header" color={colors.TextSelected}>
            {quotation.vendor_name}
          </CustomText>
          <CustomText type="P2" color={colors.TextUnselected}>
            {quotation.vendor_location}
          </CustomText>
        </View>
      </View>
      <View style={styles.divider} />
      {quotation.items.map(item => (
        <QuotedItemRow
          key={item.id}
          item={item}
          isChosen={chosen.includes(item.id)}
          isLocked={isBusy}
          onToggle={() => toggleItemSelection(item.id)}
          onShow={() => setShown(item)}
        />
      ))}
      <View style={styles.divider} />
      {sums.map(
        ([label, amount]) =>
          amount !== undefined && (
            <View key={label} style={styles.row}>
              <CustomText type="P2" color={colors.TextUnselected}>
                {label}
              </CustomText>
              <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
                {currency(amount)}
              </CustomText>
            </View>
          ),
      )}
      {total !== undefined && (
        <View style={styles.row}>
          <CustomText type="P1_BOLD" color={colors.TextSelected}>
            {text('Basket_Total', 'Total')}
          </CustomText>
          <CustomText type="P1_BOLD" color={colors.TextSelected}>
            {currency(total)}
          </CustomText>
        </View>
      )}
      <ButtonV2 size="medium" isLoading={isBusy} disabled={isEmpty} onPress={proceedCheckout}>
        {text('proceed_to_checkout', 'Proceed to checkout')}
      </ButtonV2>
      {shown && <ItemDetail item={shown} onClose={() => setShown(undefined)} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  vendor: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  logo: {width: wp(48), height: wp(48), borderRadius: wp(16)},
  fill: {flex: 1},
  divider: {height: 1, backgroundColor: colors.border},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(12)},
});
