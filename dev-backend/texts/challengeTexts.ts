import type {Texts} from './textTable';

/** The gift-box challenge and the draws. */
export const challengeTexts: Texts = {
  day: ['day', 'يوم'],
  days: ['days', 'أيام'],
  hour: ['hour', 'ساعة'],
  hrs: ['hrs', 'ساعة'],
  minute: ['minute', 'دقيقة'],
  left: ['left', 'حتى النهاية'],
  history: ['History', 'السجل'],
  tnc: ['T&C', 'الشروط'],
  select_one_of_the_boxes: ['Select one of the boxes', 'اختر أحد الصناديق'],
  finished: ['Finished', 'تم'],
  no_history_available: ['No history available.', 'لا يوجد سجل بعد.'],
  order_from: ['Order From', 'اطلب من'],
  invite_friends: ['Invite friends', 'ادعُ أصدقاءك'],
  your_invite_link: ['Your invite link', 'رابط دعوتك'],
  invitations: ['Invitations', 'الدعوات'],
  no_friends_have_joined_yet: ['No friends have joined yet', 'لم ينضم أي صديق بعد'],
  your_invitations_appear_here: ['Your invitations appear here', 'ستظهر دعواتك هنا'],
  from: ['From', 'من'],
  to: ['to', 'إلى'],
  draw_ticket: ['ticket', 'تذكرة'],
  draw_tickets: ['tickets', 'تذاكر'],
  terms_and_conditions: ['Terms & Conditions', 'الشروط والأحكام'],
};
