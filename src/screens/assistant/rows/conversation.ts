import {isTerminalMessageStatus, isWorkingRow, rowNumber, turnOfRow} from './historyRows';
import {
  type AssistantMessage,
  createAssistantLoadingPlaceholder,
  createOptimisticUserMessage,
  finalizeAssistantOnQuotaFinished,
  finalizeOrDropAssistantOnResponseCancel,
} from './messages';
import {isSameText} from './messageText';

type Own = {
  row: AssistantMessage;
  after?: number;
  /** Of a question: the turn before it. */
  since?: number;
  /** Of a question: at first `row`, then the delivered row that repeats it. Without that, `row` shows. */
  copy?: AssistantMessage;
};

const isQuestion = ({since}: Own) => since !== undefined;

export type Conversation = {
  /** As the socket tells it, always whole. */
  delivered: AssistantMessage[];
  /** What the screen has added itself, each behind the row that was the last one then. */
  own: Own[];
  /** The turn that will have the latest question. */
  turn: number;
  /**
   * That question was spoken, and may be written down late or never: whatever comes below the row with this
   * number answers it.
   */
  spokenAfter?: number;
  /** Stands for an answer of which nothing has come. */
  placeholder?: AssistantMessage;
  /** Nothing more comes: announced cards are no longer waited for. */
  isGivenUp?: boolean;
  /** By turn: what was left of an answer when the customer stopped it. Whatever comes later is not shown. */
  stopped: Partial<Record<number, AssistantMessage[]>>;
  /** Rows that have been shown in full. */
  displayed: ReadonlySet<number | undefined>;
};

export const NO_CONVERSATION: Conversation = {
  delivered: [],
  own: [],
  turn: 0,
  stopped: {},
  displayed: new Set(),
};

const displayedCopies = new WeakMap<AssistantMessage, AssistantMessage>();
function asDisplayed(row: AssistantMessage) {
  const copy = displayedCopies.get(row) ?? {...row, _hasBeenDisplayed: true};
  displayedCopies.set(row, copy);
  return copy;
}

const repeats = (other: AssistantMessage, {row, since = Infinity}: Own) =>
  other.role === 'user' && turnOfRow(other) > since && isSameText(other.content, row.content);

const lastTurnOf = ({delivered}: Conversation) => {
  const last = delivered.at(-1);
  return last ? turnOfRow(last) : 0;
};

/** Whether this row is the latest question, or came after it. */
const isOfLatest = (
  {turn, spokenAfter = rowNumber(turn, 0) - 1}: Conversation,
  row?: AssistantMessage,
) => row !== undefined && (row._internalId ?? 0) > spokenAfter;

/** Whether it is the latest question that the server has answered: its rows come a moment later. */
export const isOver = (conversation: Conversation, isAnswered: boolean) =>
  isAnswered &&
  (conversation.spokenAfter !== undefined || lastTurnOf(conversation) >= conversation.turn);

/** Behind the row with this number, or the last one before it: what was looked for then may be gone. */
function placeBehind(rows: AssistantMessage[], number: number) {
  const place = rows.findLastIndex(({_internalId}) => _internalId === number);
  return 1 + (place < 0 ? rows.findLastIndex(({_internalId = 0}) => _internalId < number) : place);
}

/** The server may write a question down in its own words: then its number tells which one it is. */
function findCopies({own, delivered, spokenAfter}: Conversation): Own[] {
  const latest = delivered.findLast(({role}) => role === 'user');
  const isReworded =
    latest !== undefined &&
    spokenAfter === undefined &&
    // The conversation's past may come after the first question. It has answers, whole or not.
    (turnOfRow(latest) > 1 || latest === delivered.at(-1)) &&
    // The number of a lost question goes to the next one.
    !own.some(({row}) => isSameText(row.content, latest.content));
  return own.map(one => {
    const {copy} = one;
    const isCopy = (row: AssistantMessage) =>
      repeats(row, one) ||
      (row._internalId === copy?._internalId &&
        (isSameText(row.content, copy?.content) || (isReworded && row === latest)));
    return {...one, copy: delivered.find(isCopy)};
  });
}

/** What the server tells, and what the screen has added, each at its place. */
function allRowsOf({delivered, own, stopped}: Conversation) {
  const rows = delivered.flatMap(row => {
    const left = stopped[turnOfRow(row)];
    return !left ? row : row.role === 'user' ? [row, ...left] : [];
  });
  const latestQuestion = own.findLast(isQuestion);
  for (const one of own) {
    const {row, after, copy} = one;
    const isRepeated = copy !== undefined && delivered.includes(copy);
    if (!isRepeated) {
      // The latest question may have been asked before the conversation's past has come.
      const place = one === latestQuestion ? rows.length : 0;
      rows.splice(after === undefined ? place : placeBehind(rows, after), 0, row);
    }
  }
  return rows;
}

/** What the list shows, oldest first. */
export function rowsOf(conversation: Conversation): AssistantMessage[] {
  const {own, placeholder, displayed} = conversation;
  const all = allRowsOf(conversation);
  // What was said in a call neither asks nor answers what is written.
  const last = all.findLast(row => !own.some(one => one.row === row && !isQuestion(one)));
  const hasAnswer = last?.role === 'assistant' && isOfLatest(conversation, last);
  if (placeholder && !hasAnswer) {
    all.push(placeholder);
  }
  // A server may go on listing what it has looked for in vain.
  const current = conversation.isGivenUp ? Infinity : lastTurnOf(conversation);
  const rows = all.filter(row => !isWorkingRow(row) || turnOfRow(row) >= current);
  const lastQuestion = rows.findLastIndex(({role}) => role === 'user');
  return rows.map((row, index) =>
    displayed.has(row._internalId) || (index < rows.length - 1 && index !== lastQuestion)
      ? asDisplayed(row)
      : row,
  );
}

/** The whole conversation has come again. What the screen has added stays at its place. */
export function applyProcessedMessages(
  conversation: Conversation,
  delivered: AssistantMessage[],
): Conversation {
  const isFirstLoad = conversation.delivered.length + conversation.own.length === 0;
  // What was asked before the conversation's past came was taken for its first question.
  const latest = conversation.own.findLast(isQuestion);
  const repeated = latest && delivered.findLast(row => repeats(row, latest));
  const turn = repeated ? turnOfRow(repeated) : 0;
  const isLater = conversation.placeholder !== undefined && turn > conversation.turn;
  return {
    ...(isLater ? awaitTurn(conversation, turn) : conversation),
    delivered,
    own: findCopies({...conversation, delivered}),
    isGivenUp: false,
    ...(isFirstLoad && {displayed: new Set(delivered.map(({_internalId}) => _internalId))}),
  };
}

/**
 * A card or a sentence that comes outside the socket's history; a later one of its id replaces it. `next`
 * is the row that it belongs before, when that has come already.
 */
export function putRow(
  conversation: Conversation,
  row: AssistantMessage,
  next?: AssistantMessage,
): Conversation {
  const {own} = conversation;
  const known = own.findIndex(one => one.row.id === row.id);
  if (own[known]?.row === row) {
    return conversation;
  }
  const follower = next && own.find(one => one.row.id === next.id);
  const {after} = follower ?? {
    after: rowsOf({...conversation, placeholder: undefined}).at(-1)?._internalId,
  };
  return {
    ...conversation,
    own:
      known < 0
        ? [...own, {row, after}]
        : own.map((one, index) => (index === known ? {...one, row} : one)),
  };
}

/** What both sides have said aloud. A question may be written down only after its answer has begun. */
export const putSpokenRows = (conversation: Conversation, rows: readonly AssistantMessage[]) =>
  rows.reduce((now, row, index) => putRow(now, row, rows[index + 1]), conversation);

/** The customer's message shows at once, with a place for its answer. */
export function askQuestion(
  conversation: Conversation,
  text: string,
  image?: string,
): Conversation {
  const since = lastTurnOf(conversation);
  const number = rowNumber(since + 1, 0);
  const row = {...createOptimisticUserMessage(text, image), _internalId: number};
  // A question that the server has never repeated gives its number to the next one.
  const other = Date.now();
  const own = conversation.own.map(one => ({
    ...one,
    row: one.row._internalId === number ? {...one.row, _internalId: other} : one.row,
    after: one.after === number ? other : one.after,
  }));
  const asked = putRow({...conversation, own}, row);
  return {
    ...awaitTurn(asked, since + 1),
    spokenAfter: undefined,
    own: asked.own.map(one => (one.row === row ? {...one, since, copy: row} : one)),
  };
}

/** Something was asked aloud: its words come with the answer. */
export const awaitAnswer = (conversation: Conversation): Conversation => ({
  ...awaitTurn(conversation, lastTurnOf(conversation) + 1),
  spokenAfter: conversation.delivered.at(-1)?._internalId ?? -1,
});

/** The latest question goes out once more. Its searches show again, but none that an earlier answer has left open. */
export function awaitAgain(conversation: Conversation) {
  const isGivenUp = !isOfLatest(conversation, conversation.delivered.at(-1));
  return awaitTurn({...conversation, isGivenUp}, conversation.turn);
}

function awaitTurn(conversation: Conversation, turn: number): Conversation {
  const placeholder = {...createAssistantLoadingPlaceholder(), _internalId: rowNumber(turn, 1)};
  return {
    ...conversation,
    turn,
    placeholder,
    stopped: {...conversation.stopped, [turn]: undefined},
  };
}

export const giveUp = (conversation: Conversation): Conversation => ({
  ...conversation,
  placeholder: undefined,
  isGivenUp: true,
});

export function stopAnswer(conversation: Conversation): Conversation {
  const {delivered, own, turn, stopped} = conversation;
  const left = delivered
    .filter(row => row.role === 'assistant' && turnOfRow(row) === turn)
    // Of a card that was only announced nothing is left to show.
    .flatMap(row => (isWorkingRow(row) ? [] : (finalizeOrDropAssistantOnResponseCancel(row) ?? [])))
    .map(row => (isTerminalMessageStatus(row.status) ? row : {...row, status: 'partial' as const}));
  return {
    ...conversation,
    own: own.flatMap(one => {
      const row = finalizeOrDropAssistantOnResponseCancel(one.row);
      return row ? {...one, row} : [];
    }),
    stopped: {...stopped, [turn]: left},
    placeholder: undefined,
  };
}

/** The customer has used up their questions. */
export const finishConversation = (conversation: Conversation, history: unknown): Conversation => ({
  ...giveUp(conversation),
  delivered: finalizeAssistantOnQuotaFinished(conversation.delivered, history),
});

export const markDisplayed = (conversation: Conversation, number?: number): Conversation => ({
  ...conversation,
  displayed: new Set(conversation.displayed).add(number),
});
