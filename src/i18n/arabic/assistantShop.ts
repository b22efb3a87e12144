export const assistantShop = {
  assistant_vendor: 'متجر',
  assistant_free_delivery: 'توصيل مجاني',
};
