import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {liveDocument} from '@/records/live';
import {list} from '@/records/shape';

import {connect} from '../webSocket';
import type {WatchDocuments} from './types';

/** Watches the local back end's documents. A build without their address has no live documents. */
export const watchStandIn: WatchDocuments = ({path, onDocuments, onError}) => {
  if (!SERVICE_HOSTS.documents) {
    return () => {};
  }
  const connection = connect(SERVICE_HOSTS.documents, {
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
  return () => {
    connection.send({id: path, type: 'stop', path});
    connection.close();
  };
};
