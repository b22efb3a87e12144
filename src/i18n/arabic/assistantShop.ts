export const assistantShop = {
  assistant_vendor: 'متجر',
  assistant_free_delivery: 'توصيل مجاني',
  assistant_reorder_unavailable: 'الأصناف غير متوفرة.',
};
