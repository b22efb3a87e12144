// Stands in for react-native where the stack requires it: see metro.config.js.
export {default as InteractionManager} from 'react-native-web/dist/exports/InteractionManager';
