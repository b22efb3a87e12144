export const errandCheckout = {
  errand_checkout_parcel: 'استلام وتوصيل',
  errand_checkout_purchase: 'اشترِ لي',
  errand_checkout_from: 'من ###',
  errand_checkout_to: 'إلى ###',
  errand_checkout_terms: 'بمتابعتك توافق على شروط هذه الخدمة',
};
