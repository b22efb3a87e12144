import {getApp, getApps, initializeApp} from '@react-native-firebase/app';
import {getAuth, signInWithCustomToken, signOut} from '@react-native-firebase/auth';
import {collection, doc, getFirestore, onSnapshot, setDoc} from '@react-native-firebase/firestore';

import {CHAT_APP_OPTIONS} from '@/constants/buildSettings';

import type {Documents} from '../documents/types';

type Snapshot = {id: string; data: () => object | undefined};

const toDocument = (snapshot: Snapshot) => ({id: snapshot.id, ...snapshot.data()});

const exists = (app: string) => getApps().some(({name}) => name === app);

export const signInToDocuments: Documents['signInToDocuments'] = async (app, token) => {
  if (!exists(app)) {
    if (!CHAT_APP_OPTIONS) {
      throw new Error('This build has no document store for the support chat');
    }
    await initializeApp(JSON.parse(CHAT_APP_OPTIONS) as Parameters<typeof initializeApp>[0], app);
  }
  await signInWithCustomToken(getAuth(getApp(app)), token);
};

export const signOutOfDocuments: Documents['signOutOfDocuments'] = async app => {
  if (exists(app)) {
    await signOut(getAuth(getApp(app)));
  }
};

export const mergeDocument: Documents['mergeDocument'] = (path, fields, app) =>
  setDoc(doc(getFirestore(getApp(app)), path), fields, {merge: true});

export const watchDocuments: Documents['watchDocuments'] = ({path, app, onDocuments, onError}) => {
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
