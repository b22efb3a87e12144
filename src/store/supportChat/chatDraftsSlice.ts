import {createSlice, original, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

/** A message, when it was sent, and the ids of what the chat held then. */
export type SentMessage = {message: string; at: number; known: string[]};

type ChatDraft = {
  text: string;
  /** Messages that are back in the text, because no answer said that they had arrived. */
  returned: SentMessage[];
};

type OfChat<Payload> = PayloadAction<{session_id: string} & Payload>;

const NO_DRAFT: ChatDraft = {text: '', returned: []};

/** The rest, unless the customer has changed the message since. */
const withoutMessage = (text: string, message: string) =>
  `\n${text}\n`.replace(`\n${message}\n`, '\n').slice(1, -1);

/** What is typed in each chat. It outlives the chat's page, but not the app. */
const chatDraftsSlice = createSlice({
  name: 'chatDrafts',
  initialState: {} as Record<string, ChatDraft>,
  reducers: {
    setChatDraft(state, {payload}: OfChat<{text: string}>) {
      (state[payload.session_id] ??= {...NO_DRAFT}).text = payload.text;
    },
    clearChatDraft(state, {payload}: OfChat<object>) {
      delete state[payload.session_id];
    },
    returnMessage(state, {payload: {session_id, sent}}: OfChat<{sent: SentMessage}>) {
      const {text, returned} = state[session_id] ?? NO_DRAFT;
      // In the order in which they were sent, above what is being typed.
      const earlier = returned.filter(({at}) => at <= sent.at);
      const lines = earlier.map(({message}) => `${message}\n`).join('');
      const [above, below] = `${text}\n`.startsWith(lines)
        ? [lines, text.slice(lines.length)]
        : ['', text];
      state[session_id] = {
        text: `${above}${sent.message}${below && `\n${below}`}`,
        returned: [...earlier, sent, ...returned.slice(earlier.length)],
      };
    },
    /** The chat shows it after all. */
    forgetReturned(state, {payload: {session_id, sent}}: OfChat<{sent: SentMessage}>) {
      const {text, returned} = state[session_id] ?? NO_DRAFT;
      state[session_id] = {
        text: withoutMessage(text, sent.message),
        returned: returned.filter(one => original(one) !== sent),
      };
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => ({}));
  },
});

export const {setChatDraft, clearChatDraft, returnMessage, forgetReturned} =
  chatDraftsSlice.actions;

const selectDrafts = joinStore(chatDraftsSlice);
export const selectChatDraft = (state: object, session_id: string) =>
  selectDrafts(state)[session_id] ?? NO_DRAFT;
