import {useState} from 'react';

import type {PaymentKind} from '@/payment/types';
import type {OrderVerifyResponse} from '@/records/verify';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';
import {selectVerified} from '@/store/orderPlacing/orderPlacingSlice';

import {fits, providerListOf, shipmentProvidersMode, shippingCostOf} from './shipmentRates';

export type Shipment = ReturnType<typeof useShipment>;

/** The couriers of a shipping market. A tapped rate holds for its reply and its kind of payment. */
export function useShipment() {
  const reply = useAppSelector(selectVerified);
  const isShipped = useAppSelector(isGcc);
  const [tapped, setTapped] = useState<{id: number; reply: OrderVerifyResponse | null}>();
  const list = providerListOf((isShipped && reply?.shipment_rates) || []);
  const sub_total = reply?.sub_total ?? 0;

  const rateFor = (kind: PaymentKind) =>
    list.find(rate => tapped?.reply === reply && rate.id === tapped.id && fits(rate, kind)) ??
    shipmentProvidersMode(list, kind);

  return {
    ShipmentProviderList: list,
    sub_total,
    rateFor,
    /** For the bill; nothing without a courier. */
    costFor: (kind: PaymentKind) => {
      const rate = rateFor(kind);
      return rate && shippingCostOf(rate, kind, sub_total);
    },
    choose: (id: number) => setTapped({id, reply}),
  };
}
