export const errandCheckout = {
  Personal_coupon: 'قسيمة شخصية',
  errand_checkout_from: 'من ###',
  errand_checkout_to: 'إلى ###',
  errand_terms_agreed: 'أوافق على الشروط',
  tnc_alert: 'بوضع علامة في المربع تؤكد أنك قرأت الشروط والأحكام وسياسة الخصوصية ووافقت عليها.',
};
