import {randomUUID} from 'node:crypto';
import {setTimeout as wait} from 'node:timers/promises';

import type {Asked} from '@dev-backend/asked';
import {nextHeard} from '@dev-backend/assistant/heard';
import {type Answer, summaryOf} from '@dev-backend/assistant/phrase';
import {answerTo} from '@dev-backend/assistant/phrases';
import type {Conversation} from '@dev-backend/assistant/sessions';
import {telephoneSpeechOf} from '@dev-backend/assistant/spoken/speechOf';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {Params} from '@/records/common';
import type {toolResult} from '@/records/routes/assistantCall';
import {isRecord, type Sent} from '@/records/shape';

import type {Assistant, Talk} from './peer';

const BEFORE_WORDS_MS = 200;
const BETWEEN_WORDS_MS = 60;

/** What the tools of all calls have found, by the id under which the app asks for it. */
export const toolResultsIn = recordsOf(
  'toolResults',
  (): Record<string, Sent<typeof toolResult>> => ({}),
);

const newId = (kind: string) => `${kind}_${randomUUID().replaceAll('-', '')}`;
const aloud = (text: string) => text.replaceAll('**', '').replace(/^- /gm, '');

/** Answers a call by the phrases of the chat, in the way of the operator's voice service. */
export function voiceAssistant(written: Conversation, asked: Asked): Assistant {
  const {world} = asked;
  /** What is said here is not part of the written conversation, but goes on from it. */
  const said: Conversation['history'] = [];
  let answer: Answer = {};
  /** Tools whose results the app has not told yet. */
  const awaited = new Set<string>();
  let response = new AbortController();
  let isResponding = false;
  let isHeard = false;

  function begin({tell}: Talk) {
    response = new AbortController();
    isResponding = true;
    tell({type: 'response.created'});
  }
  function end({tell}: Talk, status: 'completed' | 'cancelled' = 'completed') {
    if (isResponding) {
      isResponding = false;
      tell({type: 'response.done', response: {status}});
    }
  }
  function silence(line: Talk) {
    response.abort();
    void line.say();
    if (isHeard) {
      isHeard = false;
      line.tell({type: 'output_audio_buffer.cleared'});
    }
    end(line, 'cancelled');
  }

  /** Asks the app to run a tool, and has its result ready. */
  function callTool(name: string, result: Sent<typeof toolResult>, query: string, {tell}: Talk) {
    const call_id = newId('call');
    toolResultsIn(world)[call_id] = {...result, id: call_id};
    awaited.add(call_id);
    const item = {type: 'function_call', name, call_id, arguments: JSON.stringify({query})};
    tell({type: 'response.output_item.done', item});
  }

  async function takeTurn(line: Talk) {
    const {tell} = line;
    const item_id = newId('item');
    tell({type: 'input_audio_buffer.committed', item_id});
    begin(line);
    const {signal} = response;
    const words = nextHeard(asked);
    said.push({id: item_id, type: 'message', role: 'user', content: words});
    const talk = {...written, history: [...written.history, ...said]};
    answer = answerTo({...asked, text: words, talk});
    // The operator's service, too, begins to answer before it has written down the question.
    await wait(BEFORE_WORDS_MS);
    tell({
      type: 'conversation.item.input_audio_transcription.completed',
      item_id,
      transcript: words,
    });
    signal.throwIfAborted();
    awaited.clear();
    for (const {component_type, data} of answer.cards ?? []) {
      callTool(`search_${component_type}`, {type: 'result', component_type, data}, words, line);
      said.push({id: newId('item'), type: 'component', component_type, data});
    }
    for (const {action, data} of answer.commands ?? []) {
      callTool(action, {type: 'action', action, data: data ?? {}}, words, line);
      said.push({id: newId('item'), type: 'action', action, data});
    }
    if (awaited.size > 0) {
      end(line);
    } else {
      await speak(answer.text ?? answer.failure ?? '', line);
    }
  }

  async function speak(text: string, line: Talk) {
    const {tell} = line;
    const {signal} = response;
    const item_id = newId('item');
    const words = aloud(text) || say(['Done.', 'تم.'], asked);
    isHeard = true;
    tell({type: 'output_audio_buffer.started'});
    const spoken = line.say(telephoneSpeechOf(summaryOf(answer), asked.language));
    for (const delta of words.match(/\S+\s*/g) ?? []) {
      tell({type: 'response.output_audio_transcript.delta', item_id, delta});
      await wait(BETWEEN_WORDS_MS, undefined, {signal});
    }
    tell({type: 'response.output_audio_transcript.done', item_id, transcript: words});
    end(line);
    await spoken;
    if (!signal.aborted) {
      isHeard = false;
      tell({type: 'output_audio_buffer.stopped'});
    }
  }

  const orStop = (line: Talk) => (error: unknown) => {
    // Otherwise the customer has interrupted the answer, or hung up.
    if (!response.signal.aborted) {
      console.error('An answer of the voice has failed', error);
      line.tell({type: 'error', error: {message: 'Something went wrong.'}});
      end(line);
    }
  };

  const EVENTS: Partial<Record<string, (event: Params, line: Talk) => void>> = {
    'session.update': ({session}, {tell}) => tell({type: 'session.updated', session}),
    'input_audio_buffer.clear': (_, line) => line.forget(),
    'conversation.item.create': ({item}) => {
      if (isRecord(item) && item.type === 'function_call_output') {
        awaited.delete(String(item.call_id));
      }
    },
    'response.create': (_, line) => {
      if (isResponding) {
        const message = 'Conversation already has an active response in progress';
        line.tell({type: 'error', error: {message}});
        return;
      }
      begin(line);
      // It speaks of what has come, and of the rest when that comes.
      const isAll = awaited.size === 0;
      const text = isAll ? (answer.text ?? '') : say(['One moment.', 'لحظة من فضلك.'], asked);
      speak(text, line).catch(orStop(line));
    },
    'response.cancel': (_, line) => silence(line),
    'output_audio_buffer.clear': (_, line) => silence(line),
  };

  return {
    onOpen: ({tell}) => tell({type: 'session.created'}),
    onEvent: (event, line) => EVENTS[String(event.type)]?.(event, line),
    onVoice(isSpeaking, line) {
      if (isSpeaking) {
        line.tell({type: 'input_audio_buffer.speech_started'});
        silence(line);
      } else {
        line.tell({type: 'input_audio_buffer.speech_stopped'});
        takeTurn(line).catch(orStop(line));
      }
    },
    onEnd: () => response.abort(),
  };
}
