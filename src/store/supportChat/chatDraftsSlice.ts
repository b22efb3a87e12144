import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

/** A message, and the ids of what the chat held when it was sent. */
export type SentMessage = {message: string; known: string[]};

type ChatDraft = {
  text: string;
  /** Messages that are back in the text, because no answer said that they had arrived. */
  returned: SentMessage[];
};

type OfChat<Payload> = PayloadAction<{session_id: string} & Payload>;

const NO_DRAFT: ChatDraft = {text: '', returned: []};

/** Nothing when the customer has changed the message since. */
function withoutMessage(text: string, message: string) {
  if (text === message) {
    return '';
  }
  return text.startsWith(`${message}\n`) ? text.slice(message.length + 1) : text;
}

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
      state[session_id] = {
        text: text ? `${sent.message}\n${text}` : sent.message,
        returned: [...returned, sent],
      };
    },
    /** The chat shows it after all. */
    forgetReturned(state, {payload: {session_id, sent}}: OfChat<{sent: SentMessage}>) {
      const {text, returned} = state[session_id] ?? NO_DRAFT;
      state[session_id] = {
        text: withoutMessage(text, sent.message),
        returned: returned.filter(one => one !== sent),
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
