import {getApp} from '@react-native-firebase/app';
import {collection, doc, getFirestore, onSnapshot} from '@react-native-firebase/firestore';

import type {WatchDocuments} from '../documents/types';

type Snapshot = {id: string; data: () => object | undefined};

const toDocument = (snapshot: Snapshot) => ({id: snapshot.id, ...snapshot.data()});

// TODO(supportChat): create the app "chatApp" from its settings, and sign in to it, before listening.
export const watchFirestore: WatchDocuments = ({path, app, onDocuments, onError}) => {
  const store = getFirestore(getApp(app));
  // Paths alternate between collections and documents.
  const isCollection = path.split('/').length % 2 === 1;
  return isCollection
    ? onSnapshot(collection(store, path), ({docs}) => onDocuments(docs.map(toDocument)), onError)
    : onSnapshot(
        doc(store, path),
        snapshot => onDocuments(snapshot.exists() ? [toDocument(snapshot)] : []),
        onError,
      );
};
