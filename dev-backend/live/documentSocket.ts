import {readText} from '@dev-backend/asked';

import {opaque} from '@/records/shape';

import type {documentsAt} from './channel';
import {type Peer, watchesOf} from './peer';
import {watch} from './watch';

/** Stands in for the cloud document store: "listen", "merge" and "stop" come in, "next" and "error" go out. */
export function documentSocket(peer: Peer, known: ReturnType<typeof documentsAt>[]) {
  const {world} = peer;
  const watches = watchesOf(peer);
  peer.onFrame(({id, type, path, data: fields}) => {
    const documents = known.find(one => one.path.test(readText(path)));
    const groups = documents?.path.exec(readText(path))?.slice(1) ?? [];
    if (type === 'stop') {
      watches.end(id);
    } else if (type === 'merge') {
      documents?.merge?.(world, opaque.read(fields) ?? {}, ...groups);
    } else if (type === 'listen') {
      if (!documents) {
        peer.send({id, type: 'error', data: `The local back end does not know ${readText(path)}`});
        return;
      }
      const read = (time: number) => documents.read(world, time, ...groups);
      watches.add(
        id,
        watch(world, read, data => peer.send({id, type: 'next', data})),
      );
    }
  });
}
