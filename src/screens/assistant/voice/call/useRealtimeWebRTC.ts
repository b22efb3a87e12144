/*
 * Ties one call object to the written conversation and gives React its state and controls. The
 * effect creates the call for a session and disconnects it when the session changes or the page
 * goes. Microphone, token and tools are handed in as functions, the latter two as store requests
 * for that session. Listeners are read at the moment they are needed, so a new callback does not
 * end a running call.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {askForHeadset} from '@/device/voiceRoute';
import {requestMicrophonePermission} from '@/screens/assistant/voice/microphonePermission';
import {useWaveformOperations} from '@/screens/assistant/voice/WaveformProvider';
import {useAppDispatch} from '@/store/hooks';
import {runToolAction, startCallAction} from '@/store/movaroAI/callRequests';

import {createCall, NO_CALL, type Options as CallOptions} from './createCall';
import {warnAt} from './log';
import {createPhase} from './phase';

type Options = Partial<
  Pick<CallOptions, 'onActionReceived' | 'onPermissionGranted' | 'onMessages' | 'onError'>
> & {
  /** Of the written conversation that the spoken one belongs to. */
  session_id?: string;
  /** The assistant's voice is heard. */
  isSoundOn: boolean;
};

/** A conversation by voice. It ends with the page, and with the written one. */
export function useRealtimeWebRTC({session_id, isSoundOn, ...listeners}: Options) {
  const dispatch = useAppDispatch();
  const waveform = useWaveformOperations();
  const [state, setState] = useState(NO_CALL);
  const call = useRef<ReturnType<typeof createCall> | null>(null);
  // Gives the props of the latest render. As effect dependencies they would hang up and create a
  // new call whenever a caller passes new functions.
  const now = useEffectEvent(() => ({...listeners, isSoundOn}));

  useEffect(() => {
    if (!session_id) {
      return undefined;
    }
    const opened = createCall({
      phase: createPhase(waveform),
      // The headset is asked for only once the microphone is granted, and the answer waits for it.
      async askForMicrophone() {
        const isGranted = await requestMicrophonePermission();
        if (isGranted) {
          await askForHeadset();
        }
        return isGranted;
      },
      // `unwrap` turns a failed request into a rejection, which a plain dispatch would not give.
      requestToken: () => dispatch(startCallAction({session_id})).unwrap(),
      runTool: tool => dispatch(runToolAction({session_id, ...tool})).unwrap(),
      isSoundOn: () => now().isSoundOn,
      onPermissionGranted: () => now().onPermissionGranted?.(),
      // The last words and deeds of a call may come after a new chat has begun.
      onActionReceived: action => call.current === opened && now().onActionReceived?.(action),
      onMessages: rows => call.current === opened && now().onMessages?.(rows),
      onError: error => now().onError?.(error),
      onChange: setState,
    });
    call.current = opened;
    // Disconnecting comes first: what the call reports during it still passes the comparison with
    // `call.current`, and what comes later does not.
    return () => {
      opened.disconnect();
      call.current = null;
    };
  }, [session_id, dispatch, waveform]);

  // Stands after the effect that creates the call, so on the first render there is already one to
  // set. Calls created later ask `isSoundOn` themselves.
  useEffect(() => call.current?.setSound(isSoundOn), [isSoundOn]);

  return {
    ...state,
    // Without a session there is no call, so this warns and returns; the other controls then do
    // nothing.
    async connect() {
      if (call.current) {
        await call.current.connect();
      } else {
        warnAt('[CONNECT] Aborted - No session ID');
      }
    },
    disconnect: () => call.current?.disconnect(),
    finish: () => call.current?.finish(),
    toggleMute: async () => call.current?.toggleMute(),
    interrupt: () => call.current?.interrupt(),
  };
}
