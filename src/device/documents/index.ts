import * as standIn from './standIn';
import type {Documents} from './types';

/**
 * The condition is the one of `makers/index.ts`. The package is required here instead, so that a start
 * does not load it before the first listener.
 */
const documents = (): Documents =>
  process.env.EXPO_PUBLIC_FIREBASE_FILES ? (require('../makers/firestore') as Documents) : standIn;

export const watchDocuments: Documents['watchDocuments'] = watch =>
  documents().watchDocuments(watch);

export const mergeDocument: Documents['mergeDocument'] = (path, fields, app) =>
  documents().mergeDocument(path, fields, app);

export const signInToDocuments: Documents['signInToDocuments'] = (app, token) =>
  documents().signInToDocuments(app, token);

export const signOutOfDocuments: Documents['signOutOfDocuments'] = async app =>
  documents().signOutOfDocuments(app);
