import {type Answer, type Phrase, type Question, reply} from '@dev-backend/assistant/phrase';
import {say, type Words} from '@dev-backend/words';

import {ARABIC, ENGLISH} from '@/constants/enumerations';

import {commands} from './commands';
import {pages} from './pages';
import {shop, wish} from './shop';
import {smallTalk} from './smallTalk';
import {speech} from './speech';
import {travel} from './travel';

const examplesOf = (phrases: Phrase[]) =>
  phrases.flatMap(({example}) => (example ? [example] : []));

const listOf = (examples: () => Words[]) => (question: Question) => ({
  text: [
    say(['I understand these phrases:', 'أفهم هذه العبارات:'], question),
    ...examples().map(example => `- ${say(example, question)}`),
  ].join('\n'),
});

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
    asks: /what can you do|ماذا يمكنك/i,
    answer: listOf(() => examplesOf(PHRASES.filter(({isTrial}) => !isTrial))),
  },
  {
    asks: /^help\b|مساعدة/i,
    example: ['help', 'مساعدة'],
    isTrial: true,
    answer: listOf(() => EXAMPLES()),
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

/** Whatever is understood, in the order of "help". */
export const EXAMPLES = () => examplesOf(PHRASES);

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
