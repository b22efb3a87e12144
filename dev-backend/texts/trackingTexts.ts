import type {Texts} from './textTable';

export const trackingTexts: Texts = {
  already_in_your_balance: ['Already in your balance', 'أُضيفت إلى رصيدك'],
  Are_you_sure_to_cancell_the_order: [
    'Are you sure you want to cancel this order?',
    'هل أنت متأكد من إلغاء هذا الطلب؟',
  ],
  assistance_label: ['Do you need any assistance?', 'هل تحتاج إلى مساعدة؟'],
  Cancel_this_order_in_track: ['Cancel this order', 'إلغاء هذا الطلب'],
  choose_reason: ['Please choose a reason', 'يرجى اختيار السبب'],
  Contact_Customer_Care: ['Contact customer care', 'تواصل مع خدمة العملاء'],
  contact_movaro_support: ['Contact Movaro Support', 'تواصل مع دعم موفارو'],
  Delivery_Executive: ['Your rider', 'مندوب التوصيل'],
  give_drop_off_instructions_in_real_time: [
    'Give drop-off instructions in real-time',
    'أعطِ تعليمات التسليم مباشرةً',
  ],
  go_to_pearl_hub: ['Go to Pearl Hub', 'انتقل إلى نادي اللآلئ'],
  // The caption above every order's address, be it a home or an office.
  home: ['Delivery address', 'عنوان التوصيل'],
  how_can_we_help_you: ['How can we help you?', 'كيف يمكننا مساعدتك؟'],
  no: ['No', 'لا'],
  ORDER_CANCELLED_LABEL_OF_GCC: ['Your order has been cancelled.', 'تم إلغاء طلبك.'],
  order_id_in_tank_you: ['Order ID #', 'رقم الطلب #'],
  Order_in_transit: ['Order in transit', 'الشحنة في الطريق'],
  Order_info: ['Order info', 'معلومات الطلب'],
  Order_number_copied: ['Order number copied', 'تم نسخ رقم الطلب'],
  pearls_after_delivery: ['Will be available after delivery', 'تُضاف إلى رصيدك بعد التوصيل'],
  Re_order_in_track: ['Reorder', 'إعادة الطلب'],
  talk_with_a_support_hero_about_anything: [
    'Talk with a support hero about anything',
    'تحدّث مع أحد أبطال الدعم عن أي شيء',
  ],
  Timestamp: ['Order time:', 'وقت الطلب:'],
  title_for_order_cancel_alert: ['Cancel order', 'إلغاء الطلب'],
  Track_Button_title_in_thank_you_page: ['Track Order', 'تتبّع الطلب'],
  tracking_contact_cc: [
    'Our customer care is here for you, day and night.',
    'فريق خدمة العملاء معك ليلاً ونهاراً.',
  ],
  until_delivered: ['Until Delivered', 'حتى التوصيل'],
  yes: ['Yes', 'نعم'],
  your_order_number: ['Your order number:', 'رقم طلبك:'],
  youve_collected_pearls: ["You've collected", 'لقد جمعت'],
  youve_got_upgrade_to: ['You have moved up to {tier}', 'تمت ترقيتك إلى المستوى {tier}'],
};
