import {watchDocuments} from '@/device/documents';
import type {DocumentApp} from '@/device/documents/types';
import type {LiveDocument} from '@/records/live';

import {type ChannelWatch, joinChannel, type Stop} from './reconnect';

/** `onReconnect` is not needed here: the store then tells all documents again. */
type Options = Pick<ChannelWatch, 'onDrop'> & {app?: DocumentApp};

/**
 * Tells the documents at a path of the cloud store, at once and at each change, until it is stopped or
 * the customer signs out. Read their fields with a shape: `list(liveOrder).read(documents)`.
 */
export function listen(
  path: string,
  onDocuments: (documents: LiveDocument[]) => void,
  {app, onDrop}: Options = {},
): Stop {
  return joinChannel<LiveDocument[]>(
    `${app ?? 'default'} ${path}`,
    ({opened, dropped}, tell) =>
      watchDocuments({
        path,
        app,
        onDocuments: documents => {
          opened();
          tell(documents);
        },
        onError: dropped,
      }),
    {onEvent: onDocuments, onDrop},
  );
}
