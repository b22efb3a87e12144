import {useState} from 'react';

import type {PaymentKind} from '@/payment/types';
import {type Id, isSameId} from '@/records/shape';
import type {ShipmentRate} from '@/records/verify';

import {fits, providerListOf, shipmentProvidersMode, shippingCostOf} from './shipmentRates';

export type Shipment = ReturnType<typeof useShipment>;

/** The couriers who bring a purchase. A tapped rate holds for its offer and its kind of payment. */
export function useShipment(rates: readonly ShipmentRate[], total: number) {
  const [tapped, setTapped] = useState<{id: Id; rates: readonly ShipmentRate[]}>();
  const list = providerListOf(rates);

  const rateFor = (kind: PaymentKind) =>
    list.find(
      rate => tapped?.rates === rates && isSameId(rate.id, tapped.id) && fits(rate, kind),
    ) ?? shipmentProvidersMode(list, kind, total);

  return {
    ShipmentProviderList: list,
    total,
    rateFor,
    /** For the bill; nothing without a courier. */
    costFor: (kind: PaymentKind) => {
      const rate = rateFor(kind);
      return rate && shippingCostOf(rate, kind, total);
    },
    choose: (id: Id) => setTapped({id, rates}),
  };
}
