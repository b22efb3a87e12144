import type {Texts} from './textTable';

/** Finding events. */
export const eventTexts: Texts = {
  navbar_event_explore: ['Explore', 'استكشف'],
  navbar_event_favourites: ['Favourites', 'المفضلة'],
  my_tickets: ['My tickets', 'تذاكري'],
  search_events: ['Search events', 'ابحث عن فعاليات'],
  start_from: ['From', 'من'],
  event: ['event', 'فعالية'],
  events: ['events', 'فعاليات'],
  searching: ['Searching', 'جارٍ البحث'],
  back_to_search: ['Back to search', 'العودة إلى البحث'],
  no_events_found: ['No events found', 'لا توجد فعاليات'],
  no_items_found: ['Nothing found', 'لا توجد نتائج'],
  empty_search_list_description: [
    'Try other words, other days or another category.',
    'جرّب كلمات أو أياماً أو فئة أخرى.',
  ],
  map: ['Map', 'الخريطة'],
  free: ['Free', 'مجاني'],
  kickoff: ['Kick-off', 'انطلاق المباراة'],
  start_at: ['Starts', 'البداية'],
  duration: ['Duration', 'المدة'],
  buy: ['Buy', 'شراء'],
  read_more: ['Read more', 'اقرأ المزيد'],
  no_tickets: ['No tickets', 'لا توجد تذاكر'],
  view_more: ['Show more', 'عرض المزيد'],
  tickets_will_be_soon_available: ['Tickets go on sale soon', 'تُطرح التذاكر قريباً'],
  similar_events: ['Similar events', 'فعاليات مشابهة'],
  event_physical_delivery_notice: [
    'A courier brings the tickets of this event to you',
    'يوصل المندوب تذاكر هذه الفعالية إليك',
  ],
};
