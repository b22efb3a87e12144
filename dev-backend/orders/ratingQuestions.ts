import type {Words} from '@dev-backend/words';

import type {LanguageId} from '@/constants/enumerations';
import type {ratingFeedback} from '@/records/rating';
import type {Sent} from '@/records/shape';

type Question = {question: Words; answers: Words[]};

const ORDER_FAULTS: Words[] = [
  ['Missing items', 'أصناف ناقصة'],
  ['Wrong items', 'أصناف خاطئة'],
  ['Quality', 'الجودة'],
  ['Packaging', 'التغليف'],
  ['Portion size', 'حجم الحصة'],
];
const ORDER_MERITS: Words[] = [
  ['Great quality', 'جودة عالية'],
  ['Well packed', 'تغليف متقن'],
  ['Good value', 'سعر مناسب'],
  ['Just as ordered', 'تماماً كما طلبت'],
];
const DRIVER_FAULTS: Words[] = [
  ['Arrived late', 'تأخر في الوصول'],
  ['Hard to reach', 'صعوبة التواصل'],
  ['Ignored my note', 'تجاهل ملاحظتي'],
  ['Careless handling', 'إهمال في حمل الطلب'],
];
const DRIVER_MERITS: Words[] = [
  ['On time', 'وصل في الموعد'],
  ['Friendly', 'لطيف'],
  ['Careful handling', 'عناية بالطلب'],
  ['Followed my note', 'اتبع ملاحظتي'],
];

const byStar = (faults: Words[], merits: Words[]): Question[] => [
  {question: ['What went wrong?', 'ما المشكلة التي واجهتك؟'], answers: faults},
  {question: ['What let you down?', 'ما الذي لم يعجبك؟'], answers: faults},
  {question: ['What could be better?', 'ما الذي يمكن تحسينه؟'], answers: faults},
  {question: ['What did you like?', 'ما الذي أعجبك؟'], answers: merits},
  {question: ['What did you love?', 'ما أكثر ما أعجبك؟'], answers: merits},
];

/** Question 13 belongs to three stars, and its answers are 131, 132 and so on. */
const numbered = (questions: Question[], first: number, language: LanguageId) =>
  questions.map(({question, answers}, star) => ({
    question_id: first + star,
    question: question[language],
    rating: star + 1,
    answers: answers.map((answer, index) => ({
      answer_id: (first + star) * 10 + index + 1,
      answer: answer[language],
    })),
  }));

/** The `feedback` of a track reply and of home's offer. */
export const ratingFeedbackOf = (language: LanguageId) =>
  [
    {
      order: numbered(byStar(ORDER_FAULTS, ORDER_MERITS), 11, language),
      rider: numbered(byStar(DRIVER_FAULTS, DRIVER_MERITS), 21, language),
    },
  ] satisfies Sent<typeof ratingFeedback>[];
