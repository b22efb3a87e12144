export const errandCheckout = {
  errand_checkout_from: 'من ###',
  errand_checkout_to: 'إلى ###',
};
