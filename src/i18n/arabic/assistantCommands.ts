export const assistantCommands = {
  assistant_delivery_missing: 'أضف QAR ### أخرى لتحصل على توصيل مجاني',
  assistant_delivery_reached: '🔥 حصلت على توصيل مجاني',
  assistant_not_added: 'لم تتم إضافته إلى السلة: [NAMES]',
  assistant_unnamed_product: 'أحد المنتجات',
};
