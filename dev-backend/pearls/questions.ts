import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';

const QUESTIONS: [question: Words, answer: Words][] = [
  [
    ['How do I earn pearls?', 'كيف أكسب اللآلئ؟'],
    [
      'Every riyal that you spend on goods earns one pearl. Delivery charges, tips and donations do not count.',
      'كل ريال تنفقه على المشتريات يمنحك لؤلؤة. لا تُحتسب رسوم التوصيل والإكراميات والتبرعات.',
    ],
  ],
  [
    ['When do my pearls arrive?', 'متى تصل لآلئي؟'],
    [
      'They show as pending while your order is on its way, and are yours once it is delivered.',
      'تظهر معلّقة ما دام طلبك في الطريق، وتصبح لك فور توصيله.',
    ],
  ],
  [
    ['Does redeeming lower my level?', 'هل يخفّض الاستبدال مستواي؟'],
    [
      'No. Your level counts all the pearls that you have collected, also those that you have spent.',
      'لا. يُحسب مستواك من كل اللآلئ التي جمعتها، حتى التي أنفقتها.',
    ],
  ],
  [
    ['Do pearls expire?', 'هل تنتهي صلاحية اللآلئ؟'],
    [
      '90 days after you earned them. We tell you in good time, and the oldest are always spent first.',
      'بعد 90 يوماً من كسبها. ننبّهك قبل ذلك بوقت كافٍ، وتُصرف الأقدم أولاً دائماً.',
    ],
  ],
  [
    ['How do I keep my level?', 'كيف أحافظ على مستواي؟'],
    [
      'Reach the mark on your progress bar within the year, and the level is yours for another one.',
      'ابلغ العلامة على شريط تقدّمك خلال العام، ليبقى المستوى لك عاماً آخر.',
    ],
  ],
  [
    ['What if my order is cancelled?', 'ماذا لو أُلغي طلبي؟'],
    [
      'Its pending pearls go with it. Your balance stays as it was.',
      'تُلغى لآلئه المعلّقة معه، ويبقى رصيدك كما كان.',
    ],
  ],
  [
    ['Can I return a reward?', 'هل يمكنني إرجاع مكافأة؟'],
    [
      'A redeemed reward cannot be changed back into pearls. If something is wrong with it, our support will help.',
      'لا يمكن تحويل المكافأة المستبدلة إلى لآلئ مجدداً. إن واجهتك مشكلة فيها فسيساعدك فريق الدعم.',
    ],
  ],
];

export const questionsOf = (asked: Asked) =>
  QUESTIONS.map(([question, answer]) => ({
    question: say(question, asked),
    answer: say(answer, asked),
  }));
