import type {Texts} from './textTable';

/** The home tab: its update sheet, live cards and reward pager. */
export const homeTexts: Texts = {
  New_Update_is_Available: ['A new update is available', 'يتوفر تحديث جديد'],
  A_new_Version_is_released_Please_Update_to_get_the_new_Features: [
    'A new version is out. Please update to get the new features.',
    'صدر إصدار جديد. حدّث التطبيق لتحصل على الميزات الجديدة.',
  ],
  Update_Now: ['Update now', 'حدّث الآن'],
  select: ['Select', 'اختر'],
  Track: ['Track', 'تتبع'],
  arriving: ['Arriving', 'في الطريق إليك'],
  arriving_in: ['Arriving in', 'يصل خلال'],
  drop_off_by: ['Drop-off in', 'الوصول خلال'],
  few_minutes: ['a few minutes', 'دقائق قليلة'],
  few_hours: ['a few hours', 'ساعات قليلة'],
  minutes: ['minutes', 'دقائق'],
  hours: ['hours', 'ساعات'],
  navbar_event_tickets: ['Tickets', 'تذاكر'],
};
