export const stories = {
  story_undated: 'أمس الساعة 12:00 ص',
  vendor_story_previous: 'القصة السابقة',
  vendor_story_next: 'القصة التالية',
};
