import type {Texts} from './textTable';

export const supportChatTexts: Texts = {
  support_chat_unavailable: [
    'Support chat is unavailable right now, please try again later',
    'الدعم غير متاح حالياً، حاول مرة أخرى لاحقاً',
  ],
  ask_for_switch_chat_title: ['You already have a chat open', 'لديك محادثة نشطة'],
  ask_for_switch_chat_message: ['Do you want to switch the chat?', 'هل تريد تبديل المحادثة؟'],
  ask_for_switch_chat_confirm: ['Confirm', 'تأكيد'],
  ask_for_switch_chat_cancel: ['Cancel', 'إلغاء'],
  automatically_generated: ['Automatically generated', 'رسالة آلية'],
  routing_to_agent: ['Routing you to a live agent...', 'جارٍ تحويلك إلى أحد موظفينا...'],
  chat_agent_role: ['Customer care agent', 'خدمة العملاء'],
  camera_permission_title: ['Camera Permission', 'إذن الكاميرا'],
  camera_permission_message: [
    'This app needs access to your camera to take photos.',
    'يحتاج التطبيق إلى الكاميرا لالتقاط الصور.',
  ],
  ask_later: ['Ask Me Later', 'اسألني لاحقاً'],
  big_file_alert_title: ['File too big', 'الملف كبير جداً'],
  big_file_alert_msg: [
    'Oops! Your image is too big. Maximum size is 5 MB.',
    'عذراً! الصورة كبيرة جداً. الحد الأقصى 5 ميغابايت.',
  ],
  big_video_alert_title: ['File too big', 'الملف كبير جداً'],
  big_video_alert_msg: [
    'Oops! Your video is too big. Maximum size is 20 MB.',
    'عذراً! الفيديو كبير جداً. الحد الأقصى 20 ميغابايت.',
  ],
  preview: ['Preview', 'معاينة'],
  share_photo: ['Share photo', 'إرسال الصورة'],
  share_video: ['Share Video', 'إرسال الفيديو'],
};
