import {setTimeout as wait} from 'node:timers/promises';

import {readText} from '@dev-backend/asked';
import type {Peer} from '@dev-backend/live/peer';

import {answerTo} from './phrases';
import {type Conversation, conversationsIn} from './sessions';

const BEFORE_ECHO_MS = 100;
const BEFORE_ANSWER_MS = 200;
const BETWEEN_PARTS_MS = 80;
const WORDS_A_PART = 3;
/** One conversation may ask so often. */
const MOST_TURNS = 50;

/** The beginnings of a text that grows by a few words at a time, the last of them whole. */
function growing(text: string): string[] {
  const words = text.split(/(?<=\s)/);
  return Array.from({length: Math.ceil(words.length / WORDS_A_PART)}, (_, index) =>
    words.slice(0, (index + 1) * WORDS_A_PART).join(''),
  );
}

/** Stands in for the assistant: every frame carries the whole conversation, as the operator's does. */
export function assistantSocket({world, query, send, close, onFrame, onClose}: Peer) {
  const talk = conversationsIn(world)[query.session_id ?? ''];
  if (!talk) {
    send({type: 'error', message: 'This conversation has ended.'});
    close();
    return;
  }
  let stop = new AbortController();
  onClose(() => stop.abort());
  const tell = (reason: string) =>
    send({type: 'history.updated', inputs: talk.history, reason, agent_name: 'Concierge'});

  onFrame(frame => {
    if (frame.type === 'response.cancel') {
      stop.abort();
      const last = talk.history.at(-1);
      if (last?.status === 'in_progress') {
        last.status = 'partial';
      }
      tell('response.done');
    } else if (frame.type === 'message') {
      stop.abort();
      stop = new AbortController();
      void takeTurn(talk, readText(frame.text), {tell, signal: stop.signal}).catch(() => {
        // The customer has stopped the answer, or left.
      });
      if (countTurns(talk) >= MOST_TURNS) {
        send({type: 'conversation.finished', reason: 'quota_finished'});
      }
    }
  });
}

const countTurns = ({history}: Conversation) => history.filter(({role}) => role === 'user').length;

type Way = {tell: (reason: string) => void; signal: AbortSignal};

async function takeTurn(talk: Conversation, asked: string, {tell, signal}: Way) {
  const {history, language} = talk;
  const place = history.length + 1;
  const message = {type: 'message', content: asked, status: 'completed'};
  history.push({...message, id: `item${place}`, role: 'user'});
  await wait(BEFORE_ECHO_MS, undefined, {signal});
  tell('message.received');
  await wait(BEFORE_ANSWER_MS, undefined, {signal});

  const answer = {id: `item${place + 1}`, type: 'message', role: 'assistant'};
  const parts = growing(answerTo(asked, language));
  history.push({...answer, status: 'in_progress', content: ''});
  for (const [index, text] of parts.entries()) {
    const isLast = index === parts.length - 1;
    const status = isLast ? 'completed' : 'in_progress';
    history.splice(place, 1, {...answer, status, content: [{type: 'output_text', text}]});
    tell(isLast ? 'response.done' : 'response.delta');
    await wait(isLast ? 0 : BETWEEN_PARTS_MS, undefined, {signal});
  }
}
