import {type Answer, type Phrase, type Question, reply, say} from '@dev-backend/assistant/phrase';

import {ARABIC, ENGLISH} from '@/constants/enumerations';

import {commands} from './commands';
import {pages} from './pages';
import {shop, wish} from './shop';
import {smallTalk} from './smallTalk';
import {speech} from './speech';
import {travel} from './travel';

/** The first that fits answers. */
const PHRASES: Phrase[] = [
  // A line for each file beside this one.
  ...smallTalk,
  ...commands,
  ...pages,
  ...travel,
  ...speech,
  ...shop,
  {
    asks: /^help\b|what can you do|مساعدة|ماذا يمكنك/i,
    example: ['help', 'مساعدة'],
    answer: question => ({
      text: [
        say(['I understand these phrases:', 'أفهم هذه العبارات:'], question),
        ...EXAMPLES().map(example => `- ${say(example, question)}`),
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

/** What a customer could say, in the order of "help". */
export const EXAMPLES = () => PHRASES.flatMap(({example}) => (example ? [example] : []));

/** A sentence is answered in its own language, whatever the app's is. */
const languageOf = ({text, language}: Omit<Question, 'found'>) =>
  /\p{Script=Arabic}/u.test(text) ? ARABIC : /[a-z]+ [a-z]+/i.test(text) ? ENGLISH : language;

export function answerTo(question: Omit<Question, 'found'>): Answer {
  const language = languageOf(question);
  for (const {asks, answer} of PHRASES) {
    const found = asks.exec(question.text);
    const answered = found && answer({...question, language, found});
    if (answered) {
      return answered;
    }
  }
  return {};
}
