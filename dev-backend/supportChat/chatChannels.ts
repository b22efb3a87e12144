import {readText} from '@dev-backend/asked';
import {documentsAt} from '@dev-backend/live/channel';
import type {Peer} from '@dev-backend/live/peer';
import {watch} from '@dev-backend/live/watch';

import {findChat, holderOf, itemsAt, sessionAt} from './chats';

/** Sends the session and all items at once, and then each item that is new or has changed. */
export function supportSocket(peer: Peer) {
  const {world} = peer;
  const chat = findChat(world, peer.query.session_id);
  if (!chat || chat.customer_id !== holderOf(peer.account)) {
    peer.close();
    return;
  }
  let told: Set<string> | undefined;
  const tellItems = (items: object[]) => {
    if (told) {
      const changed = items.filter(item => !told?.has(JSON.stringify(item)));
      changed.forEach(data => peer.send({type: 'message', data}));
    } else {
      peer.send({type: 'messages', data: items});
    }
    told = new Set(items.map(item => JSON.stringify(item)));
  };
  const tellSession = (data: object) => peer.send({type: 'session', data});
  peer.onClose(watch(world, time => sessionAt(chat, time), tellSession));
  peer.onClose(watch(world, time => itemsAt(chat, time), tellItems));
  peer.onFrame(({type, text}) => {
    if (type === 'input_preview') {
      chat.customerInputPreview = readText(text);
    }
  });
}

export const chatDocument = documentsAt(
  /^chat\/(\w+)$/,
  (world, time, id) => {
    const chat = findChat(world, id);
    return chat ? [{...sessionAt(chat, time), id: chat.id}] : [];
  },
  (world, {customerInputPreview}, id) => {
    const chat = findChat(world, id);
    if (chat) {
      chat.customerInputPreview = readText(customerInputPreview);
    }
  },
);

export const chatMessages = documentsAt(/^chat\/(\w+)\/messages$/, (world, time, id) => {
  const chat = findChat(world, id);
  return chat ? itemsAt(chat, time) : [];
});
