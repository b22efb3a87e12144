import {type Phrase, reply} from '@dev-backend/assistant/phrase';
import {say, type Words} from '@dev-backend/words';

/** Long enough to watch it grow beyond the window. */
const STORY: Words = [
  [
    'Once there was a baker in the old harbour who baked one loaf more than he could sell. Every night he put it on the sill, and every morning it was gone.',
    'His neighbours laughed. "A gull", said the fisherman. "A thief", said the tailor. The baker only smiled and went on baking.',
    'One winter the oven broke, and there was no bread for a week. On the eighth morning a line of boats came into the harbour. In each stood a family from the islands, and each had brought a brick.',
    '"We have eaten your loaf for seven years", said the oldest. "We thought that you knew us."',
    'By evening the oven stood, larger than before. The baker lit it, counted the families, and from then on he baked forty loaves more than he could sell.',
    'If you pass the old harbour early, look at the sill. And if you are hungry, ask me: I know who bakes there today.',
  ].join('\n\n'),
  [
    'كان في الميناء القديم خباز يخبز كل يوم رغيفاً واحداً أكثر مما يبيع. يضعه كل ليلة على حافة النافذة، وفي الصباح لا يجده.',
    'ضحك منه جيرانه. قال الصياد: "إنه نورس". وقال الخياط: "إنه لص". أما الخباز فابتسم وواصل الخبز.',
    'وفي شتاء ما تعطل الفرن، وبقي الحي أسبوعاً بلا خبز. وفي صباح اليوم الثامن دخلت الميناء قوارب كثيرة، في كل منها عائلة من الجزر، ومع كل عائلة حجر.',
    'قال أكبرهم: "أكلنا رغيفك سبع سنين، وكنا نظن أنك تعرفنا".',
    'وقبل المساء كان الفرن قائماً، أكبر مما كان. أشعله الخباز وعدّ العائلات، ومنذ ذلك اليوم صار يخبز أربعين رغيفاً أكثر مما يبيع.',
    'إذا مررت بالميناء القديم باكراً فانظر إلى النافذة. وإن جعت فاسألني: أعرف من يخبز هناك اليوم.',
  ].join('\n\n'),
];

export const smallTalk: Phrase[] = [
  {
    asks: /^(hi|hello|good (morning|evening))\b|^(مرحبا|السلام عليكم|أهلا)/i,
    example: ['hello', 'مرحباً'],
    answer: reply(
      'Hello! Tell me what you need: **food**, **groceries**, a **ride** or a **room**.',
      'أهلاً! أخبرني بما تحتاج: **طعام** أو **بقالة** أو **رحلة** أو **غرفة**.',
    ),
  },
  {
    asks: /\bthank|شكر/i,
    example: ['thanks', 'شكراً'],
    answer: reply('You are welcome. Anything else?', 'على الرحب والسعة. هل من شيء آخر؟'),
  },
  {
    asks: /^tell me a story|^احك لي قصة/i,
    example: ['tell me a story', 'احك لي قصة'],
    answer: question => ({text: say(STORY, question)}),
  },
  {
    asks: /^answer with an error|^أجب بخطأ/i,
    example: ['answer with an error', 'أجب بخطأ'],
    isTrial: true,
    answer: () => ({failure: 'The model is overloaded.'}),
  },
  {
    asks: /^that was my last question|^كان هذا سؤالي الأخير/i,
    example: ['that was my last question', 'كان هذا سؤالي الأخير'],
    isTrial: true,
    answer: question => ({
      ...reply(
        'You have used up your questions. Start a new chat to go on.',
        'لقد استنفدت أسئلتك. ابدأ محادثة جديدة للمتابعة.',
      )(question),
      finished: 'quota_finished',
    }),
  },
];
