/*
 * Turns the events of the voice channel into phases, chat rows and tool runs. `hear` looks an
 * event up by its newer name and ignores those without a handler. A finished function call runs
 * its tool; the result goes back to the voice, may become a command for the app, and may leave a
 * card in the queue until a finished transcript picks it up. `isResponding` and `isOwed` keep a
 * second response from being requested while one is running. `begin` resets what belongs to one
 * connection, and `end` also closes the conversation, so that late results are treated
 * differently.
 */
import type {ToolResult} from '@/records/routes/assistantCall';
import {isRecord} from '@/records/shape';
import type {AssistantMessage} from '@/screens/assistant/rows/messages';
import {reportError} from '@/services/reportError';

import {
  attachComponentPayloadsForTranscript,
  extractAssistantMessageTextForMatch,
  isRepeat,
  messageHasComponentPayload,
} from './componentQueue';
import {warn} from './log';
import type {Phase} from './phase';
import {createSpokenRows} from './spokenRows';
import {
  type AssistantAction,
  isProductSearchToolName,
  outputFor,
  parseToolArgumentsForSearchHint,
  readToolResult,
  type ToolCall,
} from './toolCalls';

/**
 * The handlers below know only the names on the right. A type that is not listed passes through
 * unchanged.
 */
const RENAMED: Record<string, string> = {
  'response.audio_transcript.delta': 'response.output_audio_transcript.delta',
  'response.audio_transcript.done': 'response.output_audio_transcript.done',
  'response.audio.delta': 'response.output_audio.delta',
  'response.audio.done': 'response.output_audio.done',
  'response.text.delta': 'response.output_text.delta',
  'response.text.done': 'response.output_text.done',
};

/** Older versions of the voice service have other names for some events. */
export const normalizeRealtimeServerEventType = <Type>(type: Type): Type | string =>
  (typeof type === 'string' && RENAMED[type]) || type;

type Event = Record<string, unknown>;

export type Options = {
  phase: Phase;
  /** Gives false when there is no open channel. */
  send: (event: object) => boolean;
  /**
   * May reject: the failure is then told to the voice as the tool's output.
   */
  runTool: (call: {call_id: string; name: string; arguments: string}) => Promise<ToolResult>;
  onActionReceived?: (action: AssistantAction) => void;
  onMessages: (rows: AssistantMessage[]) => void;
  /**
   * Carries only the field that has changed, so the receiver has to keep the other one.
   */
  onChange: (change: {activeToolCalls?: ToolCall[]; isAssistantAudioPlaying?: boolean}) => void;
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Follows what the voice tells during calls: who speaks, what is said, what it wants to be done. */
export function createConversation(options: Options) {
  const {phase, send, onChange} = options;
  const rows = createSpokenRows(options.onMessages);
  /** Cards whose sentence has not been spoken yet. */
  const queue: Event[] = [];
  // Also the guard for ids: a call that is already in here is not started again, and only one that
  // is still in here gets an answer.
  let calls: ToolCall[] = [];
  // True from a `response.create` that was sent, or from `response.created`, until
  // `response.done`.
  let isResponding = false;
  // A result was handed over during a response, so another response must be requested after it.
  // Two results during the same response still lead to a single request.
  let isOwed = false;
  // Playback has its own flag because sound can go on after `response.done`.
  let isHeard = false;
  /** Tools of an ended conversation may still come back. */
  let talk = {};

  const setCalls = (next: ToolCall[]) => {
    calls = next;
    onChange({activeToolCalls: next});
  };
  const setPlaying = (isPlaying: boolean) => {
    isHeard = isPlaying;
    onChange({isAssistantAudioPlaying: isPlaying});
    phase.become(isPlaying ? 'speaking' : 'listening');
  };

  /** The voice goes on with a result, at once or when it has ended what it says. */
  function answer(call_id: string, output: string) {
    try {
      // The output has to be in the conversation before a response is requested, or the voice
      // would answer without it.
      const item = {type: 'function_call_output', call_id, output};
      if (!send({type: 'conversation.item.create', item})) {
        return;
      }
      if (isResponding) {
        isOwed = true;
      } else {
        // Set before `response.created` arrives, so a second result in between is owed instead of
        // requesting again. If the channel is closed this stays false, and `isBusy` does not hang.
        isResponding = send({type: 'response.create'});
      }
    } catch (error) {
      console.warn('❌ Error sending function output:', (error as Error).message);
    }
  }

  function takeResult(id: string, result: ToolResult) {
    // A voice that has come back after a loss has not asked for it.
    if (calls.some(call => call.id === id)) {
      // The call leaves the list before it is answered, so the same id cannot be answered twice.
      setCalls(calls.filter(call => call.id !== id));
      answer(id, outputFor(result));
    }
    const {action, card} = readToolResult(result, id);
    if (action && options.onActionReceived) {
      options.onActionReceived(action);
    } else if (action?.action === 'navigation') {
      warn('[NAVIGATION] No onActionReceived callback provided');
    }
    const payload: Event = {...card};
    // `order_again` counts by its presence alone, whatever its value. A repeat is looked for only
    // against the newest card in the queue.
    const hasContent = messageHasComponentPayload(payload) || 'order_again' in payload;
    if (hasContent && !isRepeat(payload, queue.at(-1))) {
      queue.push(payload);
    }
  }

  async function runTool(item: Event) {
    const [id, name, written] = [item.call_id, item.name, item.arguments].map(textOf);
    // Values that are not strings have become empty here, so a call without an id or a name is
    // dropped, as is one whose id is still running.
    if (!id || !name || calls.some(call => call.id === id)) {
      return;
    }
    const hint = parseToolArgumentsForSearchHint(written, name);
    setCalls([...calls, {id, name, hint, isProductSearch: isProductSearchToolName(name)}]);
    // Kept from before the wait. `end` puts a new object in `talk`, so the comparison afterwards
    // shows whether the conversation is still the same; `begin` leaves it alone.
    const own = talk;
    const call = {call_id: id, name, arguments: written ?? ''};
    // A failure becomes an ordinary result. A tool that rejects with a plain string, for example,
    // makes the voice receive {"error":"The tool has failed."}.
    const result = await options.runTool(call).catch((error: unknown) => ({
      output: {error: isRecord(error) ? textOf(error.message) : 'The tool has failed.'},
    }));
    if (own === talk) {
      takeResult(id, result);
      return;
    }
    // Who has hung up, or gone to the basket, still gets what they asked for; only pages come too late.
    const {action} = readToolResult(result, id);
    if (action && action.action !== 'navigation') {
      options.onActionReceived?.(action);
    }
  }

  function finish(id: string, words: string) {
    const row: Event = {content: words};
    // Comes before the check below, since it can add card fields to the row: an answer without
    // words is still shown if it has a card.
    attachComponentPayloadsForTranscript(queue, extractAssistantMessageTextForMatch(row), row);
    if (words.trim() || messageHasComponentPayload(row)) {
      rows.answered(id, words, row);
    }
  }

  const grow = ({item_id, delta}: Event) => rows.grow(textOf(item_id), textOf(delta));
  const EVENTS: Partial<Record<string, (event: Event) => void>> = {
    'input_audio_buffer.speech_started': () => {
      // Speaking is noted first, so that the levels requested with the new phase already know of
      // it.
      phase.hear(true);
      phase.become('listening');
    },
    'input_audio_buffer.speech_stopped': () => {
      phase.hear(false);
      phase.become('processing');
    },
    'input_audio_buffer.committed': ({item_id}) => rows.keepPlace(textOf(item_id)),
    'conversation.item.input_audio_transcription.completed': ({item_id, transcript}) =>
      rows.asked(textOf(item_id), textOf(transcript)),
    'response.created': () => {
      isResponding = true;
      phase.become('processing');
    },
    'response.output_audio_transcript.delta': grow,
    'response.output_text.delta': grow,
    'response.output_audio_transcript.done': ({item_id, transcript}) =>
      finish(textOf(item_id), textOf(transcript)),
    'response.output_text.done': ({item_id, text}) => finish(textOf(item_id), textOf(text)),
    'output_audio_buffer.started': () => setPlaying(true),
    'output_audio_buffer.stopped': () => setPlaying(false),
    'output_audio_buffer.cleared': () => setPlaying(false),
    'response.output_item.done': ({item}) => {
      if (isRecord(item) && item.type === 'function_call') {
        // Not awaited, so later events are handled while the tool works. Since its rejection is
        // already turned into a result, what arrives here comes from handling that result.
        runTool(item).catch((error: unknown) => reportError('A tool of the voice', error));
      }
    },
    'response.done': ({response}) => {
      isResponding = false;
      // A cancelled or failed response gets no further words, so rows still streaming are marked
      // as partial.
      if (isRecord(response) && response.status !== 'completed') {
        rows.leaveOff();
      }
      // An owed response comes first. Otherwise the phase rests only if no tool is running; while
      // one is, it stays at processing.
      if (isOwed) {
        isOwed = false;
        isResponding = send({type: 'response.create'});
      } else if (calls.length === 0) {
        phase.rest();
      }
    },
    error: ({error}) =>
      warn(`The voice reports: ${isRecord(error) ? textOf(error.message) : 'unknown'}`),
  };

  /** A new connection knows nothing of the former one's answers and tools. */
  function begin() {
    isResponding = false;
    isOwed = false;
    isHeard = false;
    rows.leaveOff();
    // With the list empty, a tool of the former connection gets no answer sent, but its card or
    // command is still taken while the conversation lasts.
    setCalls([]);
  }

  return {
    begin,
    /** Whether it speaks, or is about to. */
    isBusy: () => isHeard || isResponding || calls.length > 0,
    hear(event: Event) {
      EVENTS[String(normalizeRealtimeServerEventType(event.type))]?.(event);
    },
    interrupt() {
      // Cancelling needs a running response. The sound is cleared in either case, as it may still
      // play after the response is done.
      if (isResponding) {
        send({type: 'response.cancel'});
      }
      send({type: 'output_audio_buffer.clear'});
    },
    end() {
      // Tools still running now take the late path: their cards are dropped, and their commands
      // pass unless they open a page.
      talk = {};
      queue.length = 0;
      begin();
    },
  };
}
