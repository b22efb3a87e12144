import type {Words} from '@dev-backend/words';

export const WORDS = {
  started: ['Chat started on {{date}} at {{time}}', 'بدأت المحادثة في {{date}} الساعة {{time}}'],
  hello: ['Hi! I am the Movaro helper. How can I help?', 'أهلاً! أنا مساعد موفارو. كيف أساعدك؟'],
  helloOrder: [
    'Hi! What can I do for you about order ###?',
    'أهلاً! كيف أساعدك بخصوص الطلب رقم ###؟',
  ],
  notUnderstood: [
    'I did not get that. Please choose one of these.',
    'لم أفهم ذلك. اختر أحد الخيارات التالية.',
  ],
  toAgent: ['Talk to an agent', 'التحدث مع خدمة العملاء'],
  agent: ['Layla', 'ليلى'],
  joined: ['Layla joined the chat at {{time}}', 'انضمت ليلى إلى المحادثة الساعة {{time}}'],
  typing: ['Layla is typing…', 'ليلى تكتب…'],
  greeting: [
    'Hello, this is Layla from customer care. What happened?',
    'مرحباً، معك ليلى من خدمة العملاء. ماذا حدث؟',
  ],
  sorry: [
    'I am sorry about that. This is what the shop packed for you:',
    'أعتذر عن ذلك. هذا ما جهّزه المتجر لك:',
  ],
  reachUs: [
    'I have passed it on. You can also reach us here:',
    'رفعت طلبك للفريق المختص. يمكنك أيضاً التواصل معنا هنا:',
  ],
  call: ['Call customer care', 'اتصل بخدمة العملاء'],
  whatsApp: ['Chat on WhatsApp', 'راسلنا على واتساب'],
  video: ['The kitchen has sent this video:', 'أرسل المطبخ هذا الفيديو:'],
  noted: ['Noted. Say "bye" if that is all.', 'تم. اكتب "مع السلامة" إن لم يكن لديك طلب آخر.'],
  gotFile: ['Thank you, I can see it.', 'شكراً لك، وصلني الملف.'],
  farewell: ['Glad I could help. Have a good day!', 'سعدت بمساعدتك. يومك سعيد!'],
  closed: ['The chat was closed at {{time}}', 'أُغلقت المحادثة الساعة {{time}}'],
} as const satisfies Record<string, Words>;

/** The bot's quick replies, and what it answers to each. */
export const QUESTIONS: [question: Words, answer: Words][] = [
  [
    ['Where is my order?', 'أين طلبي؟'],
    [
      'Open Orders and tap your order: the map shows your rider and the time left.',
      'افتح الطلبات واضغط على طلبك: تعرض الخريطة موقع المندوب والوقت المتبقي.',
    ],
  ],
  [
    ['An item is missing', 'هناك منتج ناقص'],
    ['Sorry! An agent will look into it.', 'نعتذر! سيراجع موظف خدمة العملاء الأمر.'],
  ],
  [
    ['Payments and refunds', 'الدفع والاسترداد'],
    [
      'Refunds reach your wallet at once, and a card within five working days.',
      'يصل المبلغ المسترد إلى محفظتك فوراً، وإلى البطاقة خلال خمسة أيام عمل.',
    ],
  ],
];
