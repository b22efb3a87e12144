import type {Makers} from './types';

/**
 * A maker's package fails on import where its native half is not linked, and `scripts/native/makers.js`
 * links it only with the variable named here. Each condition is the variable itself, so that a release
 * build leaves out the package's script too.
 */
export const makers: Makers = {
  amplitude: process.env.EXPO_PUBLIC_ANALYTICS_KEY
    ? (require('./amplitude') as Makers['amplitude'])
    : undefined,
  braze: process.env.EXPO_PUBLIC_MESSAGING_ENDPOINT
    ? (require('./braze') as Makers['braze'])
    : undefined,
  adjust: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY
    ? (require('./adjust') as Makers['adjust'])
    : undefined,
  firebase: process.env.EXPO_PUBLIC_FIREBASE_FILES
    ? (require('./firebase') as Makers['firebase'])
    : undefined,
};
