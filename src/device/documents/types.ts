import type {LiveDocument} from '@/records/live';

/** The support chat has a document store of its own; all else is in the default one. */
export type DocumentApp = 'chatApp';

export type DocumentWatch = {
  /** A collection, such as "chat/7/messages", or one document, which arrives as a list of one or none. */
  path: string;
  app?: DocumentApp;
  /** At once, and then at each change, with all documents. */
  onDocuments: (documents: LiveDocument[]) => void;
  /** Nothing more will come. */
  onError: () => void;
};

export type Documents = {
  /** Gives the function that ends the watch. */
  watchDocuments: (watch: DocumentWatch) => () => void;
  /** Writes these fields into a document that is being watched, and keeps its others. */
  mergeDocument: (path: string, fields: object, app?: DocumentApp) => Promise<void>;
  /** A store other than the default one can be read only after this. */
  signInToDocuments: (app: DocumentApp, token: string) => Promise<void>;
  signOutOfDocuments: (app: DocumentApp) => Promise<void>;
};
