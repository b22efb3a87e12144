import type {Texts} from './textTable';

export const pearlHubTexts: Texts = {
  available_for_redeem: ['Ready to redeem', 'متاح للاستبدال'],
  benefits: ['Benefits', 'مزايا مستوى'],
  coming_soon: ['Coming Soon', 'قريباً'],
  have_any_questions_or_feedback: [
    'Have any questions or feedback? You can always contact our 24/7 Support chat',
    'لديك سؤال أو ملاحظة؟ تواصل مع فريق الدعم عبر المحادثة على مدار الساعة',
  ],
  pearl_balance: ['Pearl Balance', 'رصيد اللآلئ'],
  pearl_history: ['Pearl History', 'سجل اللآلئ'],
  pearls_history_title: ['Pearl History', 'سجل اللآلئ'],
  redeem_pearls: ['Redeem Pearls', 'استبدل لآلئك'],
  soon: ['Soon', 'قريباً'],
  unlocked: ['Unlocked', 'مستوى مفتوح'],
  you_are_at_the_top: ['You are at the top', 'أنت في القمة'],
  your_benefits: ['Your Benefits', 'مزاياك'],
  your_level: ['Your Level', 'مستواك'],
  your_level_is_higher: ['Your level is higher', 'مستواك أعلى'],
};
