import type {LanguageId} from '@/constants/enumerations';

type Phrase = {
  /** What the customer may write, in either language. */
  asks: RegExp;
  /** In the list that "help" gives, in English and Arabic. */
  example?: readonly [string, string];
  answer: (language: LanguageId) => string;
};

const say = (english: string, arabic: string) => (language: LanguageId) =>
  language ? arabic : english;

/** The first that fits answers. TODO(assistant): one for each card, command and failure. */
const PHRASES: Phrase[] = [
  {
    asks: /\b(hi|hello|good (morning|evening))\b|مرحبا|السلام عليكم|أهلا/i,
    example: ['hello', 'مرحباً'],
    answer: say(
      'Hello! Tell me what you need: **food**, **groceries**, a **ride** or a **room**.',
      'أهلاً! أخبرني بما تحتاج: **طعام** أو **بقالة** أو **رحلة** أو **غرفة**.',
    ),
  },
  {
    asks: /\bthank/i,
    example: ['thanks', 'شكراً'],
    answer: say('You are welcome. Anything else?', 'على الرحب والسعة. هل من شيء آخر؟'),
  },
  {asks: /شكر/, answer: say('You are welcome.', 'على الرحب والسعة.')},
  {
    asks: /\bhelp\b|what can you do|مساعدة|ماذا يمكنك/i,
    example: ['help', 'مساعدة'],
    answer: language =>
      [
        language ? 'أفهم هذه العبارات:' : 'I understand these phrases:',
        ...PHRASES.flatMap(({example}) => (example ? `- ${example[language]}` : [])),
      ].join('\n'),
  },
];

const UNKNOWN = say(
  'I have not understood this. Write **help** to see what I know.',
  'لم أفهم ذلك. اكتب **مساعدة** لترى ما أعرفه.',
);

export const answerTo = (text: string, language: LanguageId): string =>
  (PHRASES.find(({asks}) => asks.test(text))?.answer ?? UNKNOWN)(language);
