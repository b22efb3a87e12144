export {mergeDocument, signInToDocuments, signOutOfDocuments, watchDocuments} from './standIn';
