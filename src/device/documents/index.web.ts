export {watchStandIn as watchDocuments} from './standIn';
