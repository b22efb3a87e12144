export {App as default} from '@brevant/design-system';
