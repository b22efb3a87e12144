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

/** Gives the function that ends the watch. */
export type WatchDocuments = (watch: DocumentWatch) => () => void;
