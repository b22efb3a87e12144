export const VOUCHER_PLACEMENT = {
  BEFORE_PAYMENT: 'before-payment',
  AFTER_DONATION: 'after-donation',
} as const;

/** Where the checkout puts its voucher entry. */
export const getVoucherPlacement = (isBeforePayment: boolean) =>
  isBeforePayment ? VOUCHER_PLACEMENT.BEFORE_PAYMENT : VOUCHER_PLACEMENT.AFTER_DONATION;
