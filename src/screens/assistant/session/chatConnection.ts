import {type AssistantHistoryItem, assistantHistoryItem} from '@/records/assistant';
import {list, opaque, orElse, record, text} from '@/records/shape';
import {isWorkingNote} from '@/screens/assistant/rows/historyRows';
import {isSameText} from '@/screens/assistant/rows/messageText';
import {openSocket} from '@/services/live/socket';
import {base64OfSamples} from '@/utils/voiceSound';

type Frame = Record<string, unknown>;

export type ChatState = {
  isReady: boolean;
  /** Always the whole conversation, as the server has it. */
  history: AssistantHistoryItem[];
  /** An answer is on its way. */
  isLoading: boolean;
  /** The server has said that nothing more comes. */
  isAnswered: boolean;
  agentName: string | null;
};

export type ChatCallbacks = {
  /** Speech in base64: mono, 16 bits, 24,000 a second. */
  onAudioChunk?: (delta: string) => void;
  onAudioDone?: () => void;
  onConversationFinished?: (event: Frame, history: AssistantHistoryItem[]) => void;
  onServerError?: (event: Frame, history: AssistantHistoryItem[]) => void;
  /** The server no longer knows the conversation: the connection has ended for good. */
  onSessionLost?: () => void;
};

type Options = {
  url: string;
  session_id?: string;
  readCart: () => object[];
  onChange: (state: ChatState) => void;
  callbacks: ChatCallbacks;
};

const update = record({
  inputs: orElse(list(opaque), []),
  reason: text,
  agent_name: text,
});

export const NO_CHAT: ChatState = {
  isReady: false,
  history: [],
  isLoading: false,
  isAnswered: false,
  agentName: null,
};

/** What customers speak. */
const SPOKEN = {
  language_restriction: 'ar,en',
  supported_languages: ['ar', 'en'],
  language_hint: 'ar,en',
};

const FOR_VOICE = ['response.audio.delta', 'response.output_audio.delta'];
/** The last piece of speech is still being read when the end is told. */
const AUDIO_END_MS = 100;
/** A new conversation may have no history to wait for. */
const HISTORY_MS = 5000;

type KnownEntry = {name: string; written: string; entry?: AssistantHistoryItem};

const nameOf = ({id, type, status}: Frame) => (id ? [id, type, status].join(' ') : '');

/**
 * Every frame brings all entries again: one that has not changed stays the same object. While the last one
 * grows, the others are told by their names: in a long conversation, to compare them whole for each
 * streamed word takes as long as to read them. Whatever has changed in them shows with the next other frame.
 */
function createEntryReader() {
  let known: KnownEntry[] = [];
  return (inputs: Frame[]): AssistantHistoryItem[] => {
    const last = inputs.at(-1);
    const formerLast = known.at(-1);
    const isGrowing =
      last !== undefined &&
      inputs.length === known.length &&
      formerLast?.name === nameOf(last) &&
      formerLast.written !== JSON.stringify(last);
    known = inputs.map((input, index) => {
      const before = known[index];
      const name = nameOf(input);
      if (isGrowing && input !== last && name && before?.name === name) {
        return before;
      }
      const written = JSON.stringify(input);
      return before?.written === written
        ? before
        : {name, written, entry: assistantHistoryItem.read(input)};
    });
    return known.flatMap(({entry}) => entry ?? []);
  };
}

/** Whether the newest entry says that an answer is coming; nothing when it does not tell. */
function isWaiting({reason, inputs}: {reason?: string; inputs: AssistantHistoryItem[]}) {
  const last = inputs.at(-1);
  if (reason === 'response.done') {
    return false;
  }
  if (!last) {
    return undefined;
  }
  const {type, role, status, component_type} = last;
  const isAnswer = role === 'assistant' && type === 'message';
  if (component_type || type === 'component' || type === 'action') {
    return false;
  }
  if (isWorkingNote(last) && !(isAnswer && status === 'completed')) {
    return true;
  }
  return isAnswer ? false : undefined;
}

/** A message that the server has not repeated yet, and the number that it will have among the customer's. */
type Question = {
  frame: object;
  number: number;
  /** Absent for speech: the server writes it down in its own words, and silence not at all. */
  echo?: AssistantHistoryItem;
  /** It may have arrived. */
  hasLeft?: boolean;
};

/** Whether the latest message in the history is one of these. */
function endsWith(history: AssistantHistoryItem[], questions: Question[]) {
  const latest = history.findLast(({role}) => role === 'user')?.content;
  return questions.some(({echo}) => isSameText(echo?.content, latest));
}

const questionsIn = (history: AssistantHistoryItem[]) =>
  history.filter(({role}) => role === 'user').length;

/** One conversation with the assistant over its socket, which opens again by itself until `close`. */
export function openChat({url, session_id, readCart, onChange, callbacks}: Options) {
  let state = NO_CHAT;
  let unheard: Question[] = [];
  /** An answer that did not come was awaited once more: after that, only another question brings one. */
  let wasAwaitedAgain = false;
  /**
   * Runs from a new connection to its first history: only that tells which of these had arrived over the
   * former one. To ask again blindly would put the same things into the cart twice.
   */
  let doubt: ReturnType<typeof setTimeout> | undefined;
  /** Of a spoken reply; `former` once the customer has asked something else in the middle of it. */
  let speech: 'none' | 'coming' | 'former' = 'none';
  let sentCart = '';
  /** Whether anything but errors has come over this connection. */
  let greeting: 'none' | 'refusal' | 'welcome' = 'none';
  /** The server has told what was said before. */
  let isPastKnown = false;
  const readEntries = createEntryReader();
  let commit: ReturnType<typeof setTimeout> | undefined;
  const ends = new Set<ReturnType<typeof setTimeout>>();

  const change = (fields: Partial<ChatState>) => {
    state = {...state, ...fields};
    // A burst of frames is drawn once.
    commit ??= setTimeout(tell);
  };
  const tell = () => {
    clearTimeout(commit);
    commit = undefined;
    onChange(state);
  };

  const deliver = (question: Question) => {
    if (!doubt) {
      question.hasLeft = socket.send(question.frame) || question.hasLeft;
    }
  };
  const endDoubt = () => {
    clearTimeout(doubt);
    doubt = undefined;
  };
  /** `isMissing`: none of them has arrived. */
  const deliverUnheard = (isMissing: boolean) => {
    endDoubt();
    unheard.filter(({hasLeft}) => isMissing || !hasLeft).forEach(deliver);
  };

  /** Nor may they be counted: the server will number the next question without them. */
  function dropUnheard() {
    const dropped = unheard.map(({echo}) => echo);
    unheard = [];
    endDoubt();
    change({history: state.history.filter(entry => !dropped.includes(entry))});
  }

  /**
   * The number of the next question. One that has left over this connection and was never repeated is given
   * up: the next would wait to be counted behind it.
   */
  function numberNext() {
    if (state.isReady && !doubt) {
      dropUnheard();
    }
    return questionsIn(state.history) + 1;
  }

  function syncCart() {
    const cart = readCart();
    const written = JSON.stringify(cart);
    if (state.isReady && written !== sentCart) {
      sentCart = written;
      socket.send({type: 'cart.sync', cart});
    }
  }

  function hear(frame: Frame) {
    const type = String(frame.type);
    if (type !== 'error') {
      greeting = 'welcome';
    } else if (greeting === 'none') {
      greeting = 'refusal';
    }
    if (FOR_VOICE.includes(type)) {
      if (typeof frame.delta === 'string' && frame.delta && speech !== 'former') {
        speech = 'coming';
        callbacks.onAudioChunk?.(frame.delta);
      }
    } else if (type === 'audio.done') {
      if (speech !== 'former') {
        ends.add(setTimeout(() => callbacks.onAudioDone?.(), AUDIO_END_MS));
      }
      speech = 'none';
    } else if (type === 'history.updated') {
      const read = update.read(frame);
      if (read) {
        const news = {...read, inputs: readEntries(read.inputs)};
        const heard = questionsIn(news.inputs);
        const isPast = !isPastKnown && !doubt && read.reason === 'response.done';
        if (isPast && !endsWith(news.inputs, unheard)) {
          // They were asked before the past came, and numbered without it.
          unheard = unheard.map(one => ({...one, number: heard + one.number}));
        } else {
          // Any answer shows that speech has arrived, unless the answer may be an earlier one.
          unheard = unheard.filter(
            ({hasLeft, number, echo}) => !hasLeft || (number > heard && (echo || doubt)),
          );
        }
        isPastKnown = true;
        if (doubt) {
          deliverUnheard(true);
        }
        if (speech === 'former' && unheard.length === 0) {
          speech = 'none';
        }
        const history = [...news.inputs, ...unheard.flatMap(({echo}) => echo ?? [])];
        const isNew =
          history.length !== state.history.length ||
          history.some((entry, index) => entry !== state.history[index]);
        change({
          // A server that repeats itself has brought nothing: whoever waits for more must not begin anew.
          history: isNew ? history : state.history,
          isLoading: unheard.length > 0 || (isWaiting(news) ?? state.isLoading),
          isAnswered: unheard.length === 0 && news.reason === 'response.done',
          agentName: news.agent_name || state.agentName,
        });
        const last = news.inputs.at(-1);
        const isLeftOpen = last !== undefined && (last.role === 'user' || isWorkingNote(last));
        if (wasAwaitedAgain && news.reason === 'response.done' && isLeftOpen) {
          callbacks.onServerError?.(frame, state.history);
        }
      }
    } else if (type === 'conversation.finished') {
      change({isAnswered: true});
      tell();
      callbacks.onConversationFinished?.(frame, state.history);
    } else if (type === 'error') {
      dropUnheard();
      change({isLoading: false, isAnswered: true});
      callbacks.onServerError?.(frame, state.history);
    }
  }

  const socket = openSocket({
    url,
    onMessage: hear,
    onOpen() {
      greeting = 'none';
      change({isReady: true});
      sentCart = '';
      syncCart();
      if (unheard.some(({hasLeft}) => hasLeft)) {
        doubt = setTimeout(() => deliverUnheard(!isPastKnown), HISTORY_MS);
      } else {
        deliverUnheard(true);
      }
    },
    onDrop() {
      endDoubt();
      change({isReady: false});
      if (greeting === 'refusal') {
        socket.close();
        callbacks.onSessionLost?.();
      }
    },
  });
  const ask = (message: object, question: Omit<Question, 'frame'>) => {
    const asked = {...question, frame: {...message, session_id}};
    unheard.push(asked);
    wasAwaitedAgain = false;
    if (speech === 'coming') {
      speech = 'former';
    }
    // At once: the former answer must not count for this question.
    tell();
    deliver(asked);
  };

  return {
    syncCart,

    /** `image` is a data address. `extra` names the suggestion that was chosen. */
    sendTextMessage(words: string, image: string | null = null, extra: object = {}) {
      const number = numberNext();
      const own = {role: 'user', type: 'message', content: words, ...(image && {image})};
      change({isLoading: true, isAnswered: false, history: [...state.history, own]});
      ask({type: 'message', text: words, ...(image && {image}), ...extra}, {number, echo: own});
    },

    /** Speech from the microphone. The server writes down what it has understood. */
    sendAudioMessage(samples: Int16Array) {
      change({isLoading: true, isAnswered: false});
      ask({type: 'audio', audio: base64OfSamples(samples), ...SPOKEN}, {number: numberNext()});
    },

    /**
     * Sends again what the server has not repeated yet; tells whether the answer may come without another
     * question. What was heard may be answered already, and in the cart: the next connection tells.
     */
    sendUnheard() {
      unheard.forEach(deliver);
      // Nothing has come for long: the connection may be dead without knowing it.
      socket.check();
      if (unheard.length > 0) {
        return true;
      }
      const mayBeAnswered = !state.isAnswered && !wasAwaitedAgain;
      wasAwaitedAgain = true;
      return mayBeAnswered;
    },

    /** Asks to stop the answer; tells whether the question has left. */
    sendResponseCancel() {
      dropUnheard();
      const isSent = state.isReady && socket.send({type: 'response.cancel'});
      if (isSent) {
        change({isLoading: false});
      }
      return isSent;
    },

    close() {
      socket.close();
      clearTimeout(commit);
      endDoubt();
      ends.forEach(clearTimeout);
      unheard = [];
    },
  };
}
