import {includesGoods} from '@/payment/amountDue';
import type {PaymentKind} from '@/payment/types';
import {PaymenMode, type ShipmentRate} from '@/records/verify';
import {roundToCents} from '@/utils/price/cents';

export type ShipmentProvider = ShipmentRate & {delivery_charge: number};

const PROVIDERS = ['aramex', 'dhl'];

export const providerListOf = (rates: readonly ShipmentRate[]): ShipmentProvider[] =>
  PROVIDERS.flatMap(name => rates.filter(({provider}) => provider === name)).map(
    ({id, provider, paymenMode, price}) => ({
      id,
      provider,
      paymenMode,
      price,
      delivery_charge: price,
    }),
  );

export const fits = ({paymenMode}: ShipmentRate, kind: PaymentKind) =>
  paymenMode === (kind === 'cash' ? PaymenMode.ON_DELIVERY : PaymenMode.IN_ADVANCE);

/** What the courier alone costs. `total` is what the goods cost, less a code's discount. */
export const shippingCostOf = (rate: ShipmentRate, kind: PaymentKind, total: number) =>
  includesGoods(rate, kind) ? roundToCents(rate.price - total) : rate.price;

/**
 * The cheapest rate that fits, of equals the later; the first when none fits. Prices alone do not tell:
 * one that includes the goods would always lose.
 */
export const shipmentProvidersMode = (
  list: readonly ShipmentProvider[],
  kind: PaymentKind,
  total: number,
) => {
  const cost = (rate: ShipmentRate) => shippingCostOf(rate, kind, total);
  return (
    list
      .filter(rate => fits(rate, kind))
      .reduce<ShipmentProvider | undefined>(
        (best, rate) => (best && cost(best) < cost(rate) ? best : rate),
        undefined,
      ) ?? list[0]
  );
};
