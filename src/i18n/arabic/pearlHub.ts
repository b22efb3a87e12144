/** The hub of the pearls club: what its controls are called for screen readers. */
export const pearlHub = {
  pearls_about_club: 'عن النادي',
  pearls_all_rewards: 'عرض كل المكافآت',
  pearls_learn_more: 'اعرف المزيد',
  pearls_next_tier: 'المستوى التالي',
  pearls_open_history: 'عرض السجل',
  pearls_previous_tier: 'المستوى السابق',
  pearls_tier_progress: 'تقدّمك في هذا المستوى',
};
