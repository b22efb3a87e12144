import {readText} from '@dev-backend/asked';

import type {documentsAt} from './channel';
import {type Peer, watchesOf} from './peer';
import {watch} from './watch';

/** Stands in for the cloud document store: "listen" and "stop" come in, "next" and "error" go out. */
export function documentSocket(peer: Peer, known: ReturnType<typeof documentsAt>[]) {
  const {world} = peer;
  const watches = watchesOf(peer);
  peer.onFrame(({id, type, path}) => {
    if (type === 'stop') {
      watches.end(id);
    } else if (type === 'listen') {
      const documents = known.find(one => one.path.test(readText(path)));
      if (!documents) {
        peer.send({id, type: 'error', data: `The local back end does not know ${readText(path)}`});
        return;
      }
      const groups = documents.path.exec(readText(path))?.slice(1) ?? [];
      const read = (time: number) => documents.read(world, time, ...groups);
      watches.add(
        id,
        watch(world, read, data => peer.send({id, type: 'next', data})),
      );
    }
  });
}
