export {mergeDocument, signInToDocuments, watchDocuments} from './standIn';
