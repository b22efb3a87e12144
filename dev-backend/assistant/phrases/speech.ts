import type {Phrase} from '@dev-backend/assistant/phrase';
import {SENTENCES} from '@dev-backend/assistant/spoken/sentences';
import {say} from '@dev-backend/words';

/** Answers that are heard, whatever the question was. */
export const speech: Phrase[] = [
  {
    asks: /^count to twenty|^عد إلى عشرين/i,
    example: ['count to twenty', 'عد إلى عشرين'],
    isTrial: true,
    answer: question => ({text: say(SENTENCES.numbers, question), spoken: 'numbers'}),
  },
  {
    asks: /^say something|^قل شيئا/i,
    example: ['say something', 'قل شيئا'],
    isTrial: true,
    answer: question => ({text: say(SENTENCES.done, question), spoken: 'done'}),
  },
  {
    // A recording without a voice in it.
    asks: /^$/,
    answer: question => ({text: say(SENTENCES.unheard, question), spoken: 'unheard'}),
  },
];
