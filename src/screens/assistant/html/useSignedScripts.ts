import {useNavigation} from '@react-navigation/native';
import {use} from 'react';

import {ASSISTANT_SCRIPT_KEY} from '@/constants/buildSettings';
import {isSignedBy} from '@/device/crypto/signature';
import {runScript} from '@/device/scripts';
import {RatingsContext} from '@/screens/assistant/list/AnswerActions';
import {useAppDispatch, useReadState} from '@/store/hooks';

/** The first line of a script signs the rest: "//signed …". */
const SIGNED = /^\/\/signed ([\w+/=-]+)\r?\n([^]+)$/;

/** The code of a script that the operator has signed; nothing for any other. */
export function signedCode(script: string, key = ASSISTANT_SCRIPT_KEY): string | undefined {
  const [, signature = '', code = ''] = SIGNED.exec(script) ?? [];
  return key && signature && isSignedBy(key, code, signature) ? code : undefined;
}

/** Gives the function that runs a script of an answer, if the operator allows scripts and has signed it. */
export function useSignedScripts() {
  const {session_id: sessionId} = use(RatingsContext);
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  return (script: string, source: string) => {
    const {splashData} = readState().splash;
    const code = splashData.movaro_ai_scripts_enabled ? signedCode(script) : undefined;
    if (code) {
      try {
        runScript(code, {dispatch, navigation, splashData, sessionId});
      } catch (error) {
        console.warn(`A script of the assistant (${source}) failed:`, (error as Error).message);
      }
    }
  };
}
