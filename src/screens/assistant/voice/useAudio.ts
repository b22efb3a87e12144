import {useEffect, useEffectEvent, useState} from 'react';

import {openMicrophone} from '@/device/microphone';
import {loadClip} from '@/device/speaker';
import {useIsSeen} from '@/hooks/useIsSeen';
import {samplesOfBase64} from '@/utils/voiceSound';

import {requestMicrophonePermission} from './microphonePermission';
import {BEEP} from './recording/beep';
import {createRecorder, NOT_RECORDING, type RecorderOptions} from './recording/recorder';
import {createReplyPlayer} from './replies/replyPlayer';

const MICROPHONE = {openMicrophone, askPermission: requestMicrophonePermission};

/**
 * The assistant's ears and mouth on one page. The microphone closes when the page is left or covered, when
 * the app is, and when a call takes it; what was said until then is dropped.
 */
export function useAudio(options: RecorderOptions = {}) {
  const [recording, setRecording] = useState(NOT_RECORDING);
  const [isPlaying, setPlaying] = useState(false);
  const [player] = useState(() => createReplyPlayer(loadClip, setPlaying));
  const [recorder] = useState(() => createRecorder(MICROPHONE, setRecording));
  useEffect(() => recorder.configure(options));

  const isSeen = useIsSeen();
  useEffect(() => {
    if (!isSeen) {
      return undefined;
    }
    return () => {
      void recorder.stop();
      player.stop();
    };
  }, [isSeen, recorder, player]);

  function startRecording() {
    // Or the microphone would hear the reply.
    player.stop();
    return recorder.start();
  }

  const [isBeeping, setBeeping] = useState(false);
  if (isBeeping && !isSeen) {
    setBeeping(false);
  }
  const goOn = useEffectEvent(() => {
    setBeeping(false);
    void startRecording();
  });
  useEffect(() => {
    if (!isBeeping) {
      return undefined;
    }
    const beep = loadClip(BEEP.samples(), BEEP.rate, () => goOn());
    beep.play();
    return () => beep.release();
  }, [isBeeping]);

  return {
    ...recording,
    startRecording,
    /** Gives what was said; null when that was nothing, or too short to be a word. */
    stopRecording: () => recorder.stop(),
    /** Lets a customer who has called the assistant know that they are heard. */
    beepAndStartRecording: () => setBeeping(true),

    isPlaying,
    /** A piece of a spoken reply, as the socket brings it. */
    addAudioChunk: (delta: string) => player.add(samplesOfBase64(delta)),
    /** The reply is complete. */
    finishPlayback: () => player.finish(),
    /** Cuts the reply off, with all that is still to come of it. */
    stopPlayback: () => player.stop(),
    /** To be called with each question, or its reply stays cut off. */
    expectReply: () => player.expect(),
  };
}
