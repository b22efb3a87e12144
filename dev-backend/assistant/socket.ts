import {setTimeout as wait} from 'node:timers/promises';

import {type Asked, readText} from '@dev-backend/asked';
import type {Peer} from '@dev-backend/live/peer';
import {accountsIn} from '@dev-backend/town/accounts';
import {say, type Words} from '@dev-backend/words';
import {recordsOf, type World} from '@dev-backend/world';

import {list} from '@/records/shape';
import {createSpeechReader, loudness} from '@/utils/voiceSound';

import {nextHeard} from './heard';
import {summaryOf} from './phrase';
import {answerTo} from './phrases';
import {cartLine, type Conversation, conversationsIn} from './sessions';
import {speak} from './spoken/speak';

const BEFORE_ECHO_MS = 100;
const BEFORE_ANSWER_MS = 200;
const BEFORE_CARD_MS = 400;
const BETWEEN_PARTS_MS = 80;
const WORDS_A_PART = 3;
/** A quiet room, from 0 to 1. */
const SILENCE = 0.005;
/** One conversation may ask so often. */
const MOST_TURNS = 500;

/** Questions that were asked and answered before the next conversation opens. */
const askedBeforeIn = recordsOf('askedBefore', (): string[] => []);

const LOOKING: Words = ['One moment, I am looking…', 'لحظة، أبحث لك…'];

/** The beginnings of a text that grows by a few words at a time, the last of them whole. */
function growing(text: string): string[] {
  const words = text.split(/(?<=\s)/);
  return Array.from({length: Math.ceil(words.length / WORDS_A_PART)}, (_, index) =>
    words.slice(0, (index + 1) * WORDS_A_PART).join(''),
  );
}

/** Whoever asks in a conversation, as if they had sent a request. */
export const askedIn = (
  {customer_id, language, place}: Conversation,
  world: World,
  origin: string,
): Asked => ({
  world,
  fields: {},
  origin: origin.replace(/^ws/, 'http'),
  language,
  market: 1,
  place,
  rationToken: '',
  account: accountsIn(world)[customer_id ?? 0],
});

/** What goes on in a conversation, whether or not the customer is connected. */
type Running = {
  stop: AbortController;
  isAnswering: boolean;
  send: (frame: object) => void;
};
const running = new WeakMap<Conversation, Running>();
const nobody = () => {};

/** Stands in for the assistant: every frame carries the whole conversation, as the operator's does. */
export function assistantSocket({world, origin, query, send, close, onFrame, onClose}: Peer) {
  const talk = conversationsIn(world)[query.session_id ?? ''];
  if (!talk) {
    send({type: 'error', message: 'This conversation has ended.'});
    close();
    return;
  }
  const now = running.get(talk) ?? {
    stop: new AbortController(),
    isAnswering: false,
    send,
  };
  running.set(talk, now);
  now.send = send;
  onClose(() => {
    // An answer goes on, for a customer who comes back.
    if (now.send === send) {
      now.send = nobody;
    }
  });
  const tell = (reason: string) =>
    now.send({type: 'history.updated', inputs: talk.history, reason, agent_name: 'Concierge'});
  const recall = async () => {
    const way = {
      asked: askedIn(talk, world, origin),
      pause: async () => {},
      send: nobody,
      tell: nobody,
    };
    for (const text of askedBeforeIn(world).splice(0)) {
      await takeTurn(talk, {text, isSpoken: false}, way);
    }
    if (talk.history.length > 0) {
      tell(now.isAnswering ? 'conversation.resumed' : 'response.done');
    }
  };
  void recall();

  const answer = async (turn: Turn) => {
    now.stop.abort();
    leaveOff(talk);
    const {signal} = (now.stop = new AbortController());
    now.isAnswering = true;
    const asked = askedIn(talk, world, origin);
    try {
      await takeTurn(talk, turn, {
        asked,
        pause: ms => wait(ms, undefined, {signal, ref: false}),
        send: frame => now.send(frame),
        tell,
        signal,
      });
    } catch (error) {
      // Otherwise the customer has stopped the answer.
      if (!signal.aborted) {
        console.error('An answer of the assistant has failed', error);
        now.send({type: 'error', message: 'Something went wrong.'});
      }
    }
    now.isAnswering = signal.aborted && now.isAnswering;
  };

  onFrame(frame => {
    if (frame.type === 'cart.sync') {
      talk.cart = list(cartLine).read(frame.cart) ?? [];
    } else if (frame.type === 'response.cancel') {
      now.stop.abort();
      now.isAnswering = false;
      leaveOff(talk);
      tell('response.done');
    } else if (frame.type === 'message' || frame.type === 'audio') {
      const isSpoken = frame.type === 'audio';
      const text = isSpoken
        ? wordsOf(readText(frame.audio), askedIn(talk, world, origin))
        : readText(frame.text);
      void answer({text, isSpoken});
      if (countTurns(talk) >= MOST_TURNS) {
        send({type: 'conversation.finished', reason: 'quota_finished'});
      }
    }
  });
}

const countTurns = ({history}: Conversation) => history.filter(({role}) => role === 'user').length;

/** None for a recording in which nobody speaks. */
const wordsOf = (audio: string, asked: Asked) =>
  loudness(createSpeechReader()(audio)) > SILENCE ? nextHeard(asked) : '';

/** Keeps what has come of an answer that goes no further. */
function leaveOff(talk: Conversation) {
  talk.history = talk.history
    .filter(({type}) => type !== 'loading')
    .map(entry => (entry.status === 'in_progress' ? {...entry, status: 'partial'} : entry));
}

type Way = {
  asked: Asked;
  send: (frame: object) => void;
  tell: (reason: string) => void;
  pause: (ms: number) => Promise<void>;
  signal?: AbortSignal;
};

type Turn = {text: string; isSpoken: boolean};

async function takeTurn(talk: Conversation, {text, isSpoken}: Turn, way: Way) {
  const {asked, send, tell, pause, signal} = way;
  const turn = `turn${talk.history.length + 1}`;
  let entries = 0;
  const newId = () => `${turn}_${entries++}`;
  const {history} = talk;
  if (text) {
    history.push({id: newId(), type: 'message', role: 'user', content: text, status: 'completed'});
  }
  await pause(BEFORE_ECHO_MS);
  tell('message.received');
  await pause(BEFORE_ANSWER_MS);

  const answer = answerTo({...asked, text, talk});
  if (answer.failure) {
    // It fails in the middle of its work.
    const search = {type: 'loading', component_type: 'products', content: say(LOOKING, asked)};
    history.push({...search, id: newId()});
    tell('tool.called');
    send({type: 'error', message: answer.failure});
    return;
  }
  const sentence = isSpoken ? summaryOf(answer) : answer.spoken;
  const isHeard = sentence && signal && speak(sentence, {language: asked.language, send, signal});
  // Its failure is told below, once the text is written.
  isHeard?.catch(() => {});
  for (const card of answer.cards ?? []) {
    const id = newId();
    const known = {id, call_id: `call_${id}`, component_type: card.component_type};
    history.push({...known, type: 'loading', content: say(LOOKING, asked)});
    tell('tool.called');
    await pause(BEFORE_CARD_MS);
    history.splice(-1, 1, {...known, type: 'component', data: card.data});
    tell('tool.done');
  }
  for (const command of answer.commands ?? []) {
    history.push({...command, id: newId(), type: 'action'});
    tell('tool.done');
  }
  if (answer.text) {
    const said = {id: newId(), type: 'message', role: 'assistant'};
    const written = (text: string) => [{type: 'output_text', text}];
    history.push({...said, status: 'in_progress', content: ''});
    for (const part of growing(answer.text)) {
      history.splice(-1, 1, {...said, status: 'in_progress', content: written(part)});
      tell('response.delta');
      await pause(BETWEEN_PARTS_MS);
    }
    history.splice(-1, 1, {...said, status: 'completed', content: written(answer.text)});
  }
  tell('response.done');
  await isHeard;
  if (answer.finished) {
    send({type: 'conversation.finished', reason: answer.finished});
  }
}
