export const baskets = {
  basket_unknown_vendor: 'متجر غير معروف',
  basket_line_unavailable: 'غير متوفر',
  // It follows the number directly.
  offer_limit_unit: ' قطعة',
};
