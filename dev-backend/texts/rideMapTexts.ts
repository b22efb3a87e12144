import type {Texts} from './textTable';

/** The map of a ride, who rides, and bringing a friend. */
export const rideMapTexts: Texts = {
  Confirm: ['Confirm', 'تأكيد'],
  Pickup: ['pick-up', 'مكان الانطلاق'],
  DropOff: ['drop-off', 'مكان الوصول'],
  too_far_from_pickup: [
    'This is too far from the place you chose. Move the pin closer.',
    'هذا المكان بعيد عن المكان الذي اخترته. قرّب الدبوس إليه.',
  ],

  // Who rides
  switch_user: ['Who is riding?', 'من الراكب؟'],
  me: ['Me', 'أنا'],
  add_new_contact: ['Somebody else', 'شخص آخر'],
  new_rider: ['New passenger', 'راكب جديد'],
  First_Name: ['First name', 'الاسم الأول'],
  Second_Name: ['Last name', 'اسم العائلة'],
  PhoneNumber: ['Mobile number', 'رقم الهاتف'],
  contact_list_privacy_text: [
    'By adding them you confirm that they agree to get the details of their ride in the app, by text message or on WhatsApp.',
    'بإضافة هذا الشخص تؤكد موافقته على استلام تفاصيل مشواره عبر التطبيق أو الرسائل النصية أو واتساب.',
  ],
  add_rider: ['Add passenger', 'إضافة الراكب'],

  // Bringing a friend
  go_terms_text: ['The details of this offer are in its', 'تجد تفاصيل هذا العرض في'],
  terms: ['terms and conditions', 'الشروط والأحكام'],
  copied: ['Copied', 'تم النسخ'],
};
