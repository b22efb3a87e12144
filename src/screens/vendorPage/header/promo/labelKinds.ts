import type {PromoLabel} from '@/records/vendorPage';

/** The values of `promoType` that have a look or a tap of their own. Stamp labels have many. */
export const PromoType = {
  PRO_ONLY: 'pro_only',
  PAY_LATER: 'pay_later',
  FREE_DELIVERY: 'free_delivery',
  TREASURE: 'treasure_discount',
  VENDOR_DISCOUNT: 'vendor_discount',
  PRODUCT_DISCOUNT: 'product_discount',
  PRODUCT_DISCOUNT_FLAT: 'product_discount_flat',
  VOUCHER_FREE_DELIVERY: 'voucher_flat_fd',
  CASHBACK: 'vendor_cashback',
  DELIVER_BY: 'deliver_by',
  ORDER_AND_WIN: 'order_and_win',
  PEARLS: 'join_loyalty',
} as const;

export const isOfType = ({promoType}: PromoLabel, ...types: string[]) => types.includes(promoType);

export const isReadyToClaim = ({promoType, ready_to_claim}: PromoLabel) =>
  ready_to_claim === true || /ready|claim/i.test(promoType);
