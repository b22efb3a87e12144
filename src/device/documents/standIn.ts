import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {liveDocument} from '@/records/live';
import {list} from '@/records/shape';

import {connect, type Connection} from '../webSocket';
import type {Documents} from './types';

const PING = {frame: {type: 'ping'}, everyMs: 10_000};

const watching = new Map<string, Connection>();

/** Watches the local back end's documents. A build without their address has no live documents. */
export const watchDocuments: Documents['watchDocuments'] = ({path, onDocuments, onError}) => {
  if (!SERVICE_HOSTS.documents) {
    return () => {};
  }
  const connection = connect(SERVICE_HOSTS.documents, {
    ping: PING,
    onOpen: () => connection.send({id: path, type: 'listen', path}),
    onFrame: ({type, data}) => {
      const documents = list(liveDocument).read(data);
      if (type === 'next' && documents) {
        onDocuments(documents);
      } else if (type === 'error') {
        onError();
      }
    },
    onClose: onError,
  });
  watching.set(path, connection);
  return () => {
    watching.delete(path);
    connection.send({id: path, type: 'stop', path});
    connection.close();
  };
};

export const mergeDocument: Documents['mergeDocument'] = async (path, data) =>
  void watching.get(path)?.send({id: path, type: 'merge', path, data});

/** The local back end's documents are open to everybody. */
export const signInToDocuments: Documents['signInToDocuments'] = async () => {};
export const signOutOfDocuments: Documents['signOutOfDocuments'] = async () => {};
