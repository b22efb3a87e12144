import {useEffect, useEffectEvent, useRef, useState} from 'react';

import type {SupportSession} from '@/records/supportChat';
import {getGuestTokenSync} from '@/services/api/devEndpoints';
import {useAppSelector} from '@/store/hooks';

import {type Feed, type KeyedItem, NO_SESSION, timeOf} from './feed';
import {openChatDocuments} from './openChatDocuments';
import {openSupportSocket} from './openSupportSocket';

/** Without one, the chat is read from the document store. */
export type Transport = 'ws' | undefined;

const NO_ITEMS: KeyedItem[] = [];
const PATIENCE_MS = 10_000;

/** An item that does not say when it was sent keeps the time at which it came, and so its place. */
function dated(items: KeyedItem[], held = NO_ITEMS) {
  const heldTimes = new Map(held.map(item => [item._id, timeOf(item)]));
  // The phone's clock may be behind the one that dates the others, or have been set back.
  const now = Math.max(Date.now(), ...[...held, ...items].map(item => (timeOf(item) ?? 0) + 1));
  return items.map(item =>
    timeOf(item) === undefined ? {...item, sent_at: heldTimes.get(item._id) ?? now} : item,
  );
}

/** The session record and the items of one chat, for as long as the caller shows. */
export function useChatFeed(sessionId: string, transport: Transport, onFail?: () => void) {
  const own = useAppSelector(state => state.auth.token);
  // Only for a chat that a guest has opened: a sign-out ends a customer's.
  const [guestToken] = useState(own ? null : getGuestTokenSync);
  const token = own || guestToken;
  const url = useAppSelector(state => state.splash.splashData.support_chat_ws_url);
  const [session, onSession] = useState<SupportSession>();
  const [items, setItems] = useState<KeyedItem[]>();
  const feed = useRef<Feed>(undefined);
  const [attempt, setAttempt] = useState(0);
  const [silent, setSilent] = useState<number>();
  // A chat without messages may send its session record alone.
  const isWaiting = !session && !items;

  const fail = useEffectEvent(() => onFail?.());
  useEffect(() => {
    if (!token) {
      return undefined;
    }
    const onItems = (all: KeyedItem[]) => setItems(held => dated(all, held));
    if (transport !== 'ws') {
      feed.current = openChatDocuments(sessionId, {onSession, onItems});
    } else if (url) {
      const listeners = {onSession, onItems, onFail: () => fail()};
      feed.current = openSupportSocket({url, token, sessionId, ...listeners});
    } else {
      fail();
    }
    return feed.current?.close;
  }, [sessionId, transport, token, url, attempt]);

  useEffect(() => {
    const timer = isWaiting && setTimeout(() => setSilent(attempt), PATIENCE_MS);
    return () => clearTimeout(timer || undefined);
  }, [isWaiting, attempt]);

  const waiting = silent === attempt ? 'silent' : 'loading';
  return {
    status: isWaiting ? waiting : 'ready',
    retry: () => setAttempt(attempt + 1),
    session: session ?? NO_SESSION,
    items: items ?? NO_ITEMS,
    preview: (text: string) => feed.current?.preview(text),
    check: () => feed.current?.check(),
  } as const;
}
