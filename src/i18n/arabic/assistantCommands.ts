export const assistantCommands = {
  assistant_not_added: 'لم تتم إضافته إلى السلة: [NAMES]',
  assistant_unnamed_product: 'أحد المنتجات',
};
