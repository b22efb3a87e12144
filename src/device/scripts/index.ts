import * as ReactNative from 'react-native';

const NAMES = [
  'Alert',
  'Platform',
  'ToastAndroid',
  'dispatch',
  'navigation',
  'splashData',
  'sessionId',
  'Linking',
];

type Given = {dispatch: unknown; navigation: unknown; splashData: unknown; sessionId: unknown};

/** Runs a script of the operator's with what it may use. Only for one whose signature was checked. */
export function runScript(code: string, given: Given) {
  const {Alert, Platform, ToastAndroid, Linking} = ReactNative;
  const {dispatch, navigation, splashData, sessionId} = given;
  // oxlint-disable-next-line typescript/no-implied-eval -- the operator's own code, signed
  const script = new Function(...NAMES, code) as (...values: unknown[]) => void;
  script(Alert, Platform, ToastAndroid, dispatch, navigation, splashData, sessionId, Linking);
}
