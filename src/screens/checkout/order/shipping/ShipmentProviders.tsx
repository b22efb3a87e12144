import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Radio} from '@/components/form/Radio';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {DEFAULT_CURRENCY, formatCurrency} from '@/i18n/money';
import type {PaymentKind} from '@/payment/types';
import {useAppSelector} from '@/store/hooks';
import {selectLocale} from '@/store/splash/splashSlice';
import {textOf} from '@/store/splash/texts';
import type {RootState} from '@/store/store';

import {fits, type ShipmentProvider, shippingCostOf} from './shipmentRates';
import type {Shipment} from './useShipment';

export function ShipmentProviders({shipment, kind}: {shipment: Shipment; kind: PaymentKind}) {
  const text = useText();
  const chosen = shipment.rateFor(kind);
  if (!chosen) {
    return null;
  }
  const shown = shipment.ShipmentProviderList.filter(rate => kind !== 'none' && fits(rate, kind));
  const whyNone =
    kind === 'none'
      ? text('checkout_courier_hint', 'Choose how to pay to see the couriers')
      : text('checkout_courier_none', 'No courier is offered for this way of paying');
  return (
    <Card
      title={text('Shipment_Provider_title')}
      subtitle={shown.length === 0 ? whyNone : undefined}>
      {shown.map(rate => (
        <RenderShipmetProvider
          key={rate.id}
          item={rate}
          cost={shippingCostOf(rate, kind, shipment.total)}
          isChosen={rate.id === chosen.id}
          onPress={() => shipment.choose(rate.id)}
        />
      ))}
    </Card>
  );
}

/** The operator's table may name the currency in the customer's language. */
const selectRateCurrency = (state: RootState) =>
  textOf(selectLocale(state), 'selectedCurrency') ||
  state.splash.splashData.selectedCurrency ||
  DEFAULT_CURRENCY;

type RowProps = {item: ShipmentProvider; cost: number; isChosen: boolean; onPress: () => void};

function RenderShipmetProvider({item, cost, isChosen, onPress}: RowProps) {
  const text = useText();
  const currency = useAppSelector(selectRateCurrency);
  const isAramex = item.provider === 'aramex';
  const title = isAramex ? text('Aramex_title') : text('DHL_title');
  const costLine = `${text('Shipping_cost_label')} : ${formatCurrency(cost, currency, {cents: true, codeLast: true})}`;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={`${title}, ${costLine}`}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}>
      <View style={styles.radio}>
        <Radio isChecked={isChosen} variant="primary" />
      </View>
      <View style={styles.texts}>
        <CustomText type="P2_MEDIUM">{title}</CustomText>
        <CustomText type="P3" color={colors.TextUnselected}>
          {costLine}
        </CustomText>
      </View>
      {/* Their own logos are not ours to ship: the name stands in. */}
      <CustomText type="P2_BOLD" lineHeight={17} color={colors.danger} aria-hidden>
        {isAramex ? 'aramex' : 'DHL'}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    paddingEnd: 16,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 16,
  },
  chosen: {borderColor: colors.primary},
  radio: {width: 65, alignItems: 'center'},
  texts: {flex: 1, gap: 2},
});
