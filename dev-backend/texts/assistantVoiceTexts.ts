import type {Texts} from './textTable';

export const assistantVoiceTexts: Texts = {
  /** What the assistant is called, also as recognisers write it down. */
  wake_words: [
    ['Movaro', 'mo varo', 'move arrow'],
    ['موفارو', 'موفاروا'],
  ],
  microphone_permission_denied_message: [
    'Movaro AI needs the microphone and speech recognition to hear you. Allow both in the settings.',
    'يحتاج موفارو AI إلى الميكروفون والتعرف على الكلام ليسمعك. اسمح بهما من الإعدادات.',
  ],
  Cancel_in_card_expiry_date_selection: ['Cancel', 'إلغاء'],
  movaro_ai_voice_via_conversation_title: ['Voice in conversation mode', 'الصوت في وضع المحادثة'],
  movaro_ai_voice_via_conversation_message: [
    'You are talking with Movaro AI already: just speak.',
    'أنت تتحدث مع موفارو AI الآن: تكلّم فقط.',
  ],
  movaro_ai_need_mic_title: ['Microphone needed', 'الميكروفون مطلوب'],
  movaro_ai_need_mic_message: [
    'Unmute the microphone to use your voice. In this chat Movaro AI then also listens for its name.',
    'شغّل الميكروفون لتستخدم صوتك. بعدها ينتبه موفارو AI أيضاً لاسمه في هذه المحادثة.',
  ],
  movaro_ai_unmute_microphone: ['Unmute', 'تشغيل الميكروفون'],
  mic_muted_please_unmute: ['Mic is muted', 'الميكروفون مكتوم'],
  vtt_no_speech_message: ['No speech detected.', 'لم يُسمع أي كلام.'],
};
