import {list} from '@/records/shape';
import {supportChatItem, supportSession} from '@/records/supportChat';
import {openSocket} from '@/services/live/socket';

import {type Feed, type FeedListeners, type KeyedItem, NO_SESSION} from './feed';

type Options = FeedListeners & {
  url: string;
  token: string;
  sessionId: string;
  /** The socket never opened. One that drops later opens again by itself. */
  onFail: () => void;
};

export function openSupportSocket(options: Options): Feed {
  const {url, token, sessionId, onSession, onItems, onFail} = options;
  const items = new Map<string, KeyedItem>();
  const keep = (sent: unknown) => {
    for (const item of list(supportChatItem).read(sent) ?? []) {
      const _id = item.id || item._id;
      if (_id) {
        items.set(_id, {...item, _id});
      }
    }
    onItems([...items.values()]);
  };
  const {send, check, close} = openSocket({
    url: `${url}${url.includes('?') ? '&' : '?'}session_id=${encodeURIComponent(sessionId)}`,
    headers: {Authorization: `Bearer ${token}`},
    ping: {frame: {type: 'ping'}, everyMs: 25_000},
    firstOpenMs: 10_000,
    onFail,
    onMessage: ({type, data}) => {
      if (type === 'session') {
        onSession(supportSession.read(data) ?? NO_SESSION);
      } else if (type === 'messages') {
        items.clear();
        keep(data);
      } else if (type === 'message' && data) {
        keep([data]);
      }
    },
  });
  return {preview: text => void send({type: 'input_preview', text}), check, close};
}
