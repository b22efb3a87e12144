import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';

import type {Params} from '@/records/common';

import type {Conversation} from './sessions';
import type {Sentence} from './spoken/sentences';

/** What the assistant gives back, in this order. */
export type Answer = {
  /** Result cards. They show as announced first, and get their data then. */
  cards?: {component_type: string; data: Params | string}[];
  /** What the app is to do. */
  commands?: {action: string; data?: Params}[];
  text?: string;
  /** Heard besides, also when the question was written. A spoken question always gets a spoken answer. */
  spoken?: Sentence;
  /** Instead of all that: the words of an "error". */
  failure?: string;
  /** The conversation ends here, for this reason. */
  finished?: string;
};

/** What is heard of an answer that is too long, or too new, to be spoken. */
export const summaryOf = ({cards, commands, spoken}: Answer): Sentence =>
  spoken ?? (cards ? 'found' : commands ? 'done' : 'written');

/** A question is asked like a request: of a world, by a customer, in a language, at a place. */
export type Question = Asked & {text: string; found: RegExpExecArray; talk: Conversation};

export type Phrase = {
  /** What the customer may write, in either language. */
  asks: RegExp;
  /** In the list that "help" gives. */
  example?: Words;
  /** It shows what the app makes of an answer, and no customer would say it. */
  isTrial?: true;
  /** Nothing leaves the question to the phrases after this one. */
  answer: (question: Question) => Answer | undefined;
};

/** An answer of words alone. */
export const reply = (english: string, arabic: string) => (question: Question) => ({
  text: say([english, arabic], question),
});
