import {watchStandIn} from './standIn';
import type {WatchDocuments} from './types';

type MakersDocuments = {watchFirestore: WatchDocuments};

/**
 * The condition is the one of `makers/index.ts`. The package is required here instead, so that a start
 * does not load it before the first listener.
 */
export const watchDocuments: WatchDocuments = process.env.EXPO_PUBLIC_FIREBASE_FILES
  ? watch => (require('../makers/firestore') as MakersDocuments).watchFirestore(watch)
  : watchStandIn;
