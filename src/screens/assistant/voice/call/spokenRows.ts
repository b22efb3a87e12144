import type {AssistantMessage} from '@/screens/assistant/rows/messages';

/** Words come faster than anybody reads, and each change draws the chat anew. */
const SHOW_EVERY_MS = 50;

type SpokenRow = AssistantMessage & {content: string};
const NEW: SpokenRow = {role: 'user', type: 'message', content: ''};

/** What both sides have said in calls, as rows of the chat in their order. */
export function createSpokenRows(onMessages: (rows: AssistantMessage[]) => void) {
  const rows = new Map<string, SpokenRow>();
  let pending: ReturnType<typeof setTimeout> | undefined;

  function show() {
    pending = undefined;
    // The customer's words are written down after the answer has begun: their place is kept.
    onMessages([...rows.values()].filter(({content, status}) => content !== '' || status));
  }
  function set(id: string, change: Partial<SpokenRow>) {
    const row = rows.get(id) ?? {...NEW, id: `voice_${id}`, _internalId: Date.now() + rows.size};
    rows.set(id, {...row, ...change});
    pending ??= setTimeout(show, SHOW_EVERY_MS);
  }
  const textOf = (id: string) => rows.get(id)?.content ?? '';

  return {
    keepPlace: (id: string) => set(id, {}),
    asked: (id: string, words: string) => set(id, {content: words.trim()}),
    grow: (id: string, words: string) =>
      set(id, {role: 'assistant', status: 'streaming', content: textOf(id) + words}),
    /** `cards` are the fields that result cards add to a row. */
    answered: (id: string, words: string, cards: object) =>
      set(id, {...cards, role: 'assistant', status: 'completed', content: words.trim()}),
    /** An answer that was interrupted keeps what has been said. */
    leaveOff() {
      for (const [id, {status}] of rows) {
        if (status === 'streaming') {
          set(id, {status: 'partial'});
        }
      }
    },
  };
}
