import {type Phrase, reply} from '@dev-backend/assistant/phrase';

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
];
