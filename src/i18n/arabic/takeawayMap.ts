export const takeawayMap = {
  map_takeaway_title: 'استلم من مكان قريب',
  map_coffee_title: 'قهوة بالقرب منك',
  map_choose_branch: 'اختر فرعاً',
  map_recenter: 'إظهار موقعي',
  map_no_vendors: 'لا شيء هنا بعد. حرّك الخريطة أو غيّر عوامل التصفية.',
  map_no_branches: 'لا توجد فروع للاستلام لهذه العلامة.',
  map_away: 'للوصول',
  map_ready_in: 'جاهز خلال',
};
