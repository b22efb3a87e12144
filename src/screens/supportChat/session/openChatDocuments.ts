import {mergeDocument} from '@/device/documents';
import {list} from '@/records/shape';
import {chatMessagesPath, chatPath, supportChatItem, supportSession} from '@/records/supportChat';
import {replyText} from '@/services/api/replyText';
import {listen} from '@/services/live/documents';

import {type Feed, type FeedListeners, NO_SESSION} from './feed';

export function openChatDocuments(sessionId: string, {onSession, onItems}: FeedListeners): Feed {
  const stops = [
    listen(
      chatPath(sessionId),
      ([document]) => onSession(supportSession.read(document) ?? NO_SESSION),
      {app: 'chatApp'},
    ),
    listen(
      chatMessagesPath(sessionId),
      documents => {
        const items = list(supportChatItem).read(documents) ?? [];
        onItems(items.map(item => ({...item, _id: item._id || item.id || ''})));
      },
      {app: 'chatApp'},
    ),
  ];
  return {
    preview: customerInputPreview =>
      void mergeDocument(chatPath(sessionId), {customerInputPreview}, 'chatApp').catch(
        (error: unknown) => console.log('Error updating document: ', replyText(error, '')),
      ),
    // The store's own client looks after its connection.
    check: () => {},
    close: () => stops.forEach(stop => stop()),
  };
}
