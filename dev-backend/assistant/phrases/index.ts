import {type Answer, type Phrase, type Question, reply, say} from '@dev-backend/assistant/phrase';

import {shop, wish} from './shop';
import {smallTalk} from './smallTalk';
import {travel} from './travel';

/** The first that fits answers. */
const PHRASES: Phrase[] = [
  // A line for each file beside this one.
  ...smallTalk,
  ...shop,
  ...travel,
  {
    asks: /^help\b|what can you do|مساعدة|ماذا يمكنك/i,
    example: ['help', 'مساعدة'],
    answer: question => ({
      text: [
        say(['I understand these phrases:', 'أفهم هذه العبارات:'], question),
        ...PHRASES.flatMap(({example}) => (example ? `- ${say(example, question)}` : [])),
      ].join('\n'),
    }),
  },
  wish,
  {
    asks: /^/,
    answer: reply(
      'I have not understood this. Write **help** to see what I know.',
      'لم أفهم ذلك. اكتب **مساعدة** لترى ما أعرفه.',
    ),
  },
];

export function answerTo(question: Omit<Question, 'found'>): Answer {
  for (const {asks, answer} of PHRASES) {
    const found = asks.exec(question.text);
    const answered = found && answer({...question, found});
    if (answered) {
      return answered;
    }
  }
  return {};
}
