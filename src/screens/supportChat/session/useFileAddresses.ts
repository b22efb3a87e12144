import {useEffect, useRef, useState} from 'react';

import type {SupportChatItem} from '@/records/supportChat';
import {useAppDispatch} from '@/store/hooks';
import {fetchImage} from '@/store/supportChat/supportChatRequests';

/**
 * The addresses of a chat's files by name. Each is asked for once, so that pictures do not load again
 * with every message; one that failed is asked for again when the items change.
 */
export function useFileAddresses(session_id: string, items: SupportChatItem[]) {
  const dispatch = useAppDispatch();
  const [addresses, setAddresses] = useState<ReadonlyMap<string, string>>(new Map());
  const asked = useRef(new Set<string>());

  useEffect(() => {
    for (const {file} of items) {
      if (file && !asked.current.has(file)) {
        asked.current.add(file);
        dispatch(fetchImage({session_id, file}))
          .unwrap()
          .then(
            ({data}) => setAddresses(known => new Map(known).set(file, data.url)),
            () => asked.current.delete(file),
          );
      }
    }
  }, [dispatch, session_id, items]);

  return addresses;
}
