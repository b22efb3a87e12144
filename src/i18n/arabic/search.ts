export const search = {
  search_all_chip: 'الكل',
  search_for_word: 'ابحث عن «[WORD]»',
  search_forget: 'إزالة',
  search_running: 'جارٍ البحث',
};
