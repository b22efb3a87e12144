import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {openMicrophone} from '@/device/microphone';
import {loadClip} from '@/device/speaker';
import {useIsAppOpen} from '@/hooks/useIsAppOpen';
import {useIsSeen} from '@/hooks/useIsSeen';
import {usePresence} from '@/hooks/usePresence';

import {requestMicrophonePermission} from './microphonePermission';
import {BEEP} from './recording/beep';
import {createRecorder, NOT_RECORDING, type RecorderOptions} from './recording/recorder';
import {createReplyPlayer} from './replies/replyPlayer';

/** Of all pages, because one may still be heard on the next. */
const players = new Set<ReturnType<typeof createReplyPlayer>>();
/** A phone that gives no sound may not tell that the beep has ended. */
const BEEP_MS = 1000;

/**
 * The assistant's ears and mouth on one page. The microphone closes when the page is left or covered, when
 * the app is, and when a call takes it; what was said until then is dropped. Then the assistant falls silent
 * as well, unless it speaks of the page that it has opened itself.
 */
export function useAudio(options: RecorderOptions = {}) {
  const [recording, setRecording] = useState(NOT_RECORDING);
  const [isPlaying, setPlaying] = useState(false);
  const [player] = useState(() => createReplyPlayer(loadClip, setPlaying));
  const isPresent = usePresence();
  const [recorder] = useState(() => {
    // The customer may answer the question on another page.
    const askPermission = async () => (await requestMicrophonePermission()) && isPresent();
    return createRecorder({openMicrophone, askPermission}, setRecording);
  });
  useEffect(() => recorder.configure(options));

  const isSeen = useIsSeen();
  const speaksOn = useRef(false);
  useEffect(() => {
    if (!isSeen) {
      return undefined;
    }
    speaksOn.current = false;
    return () => {
      recorder.leave();
      if (!speaksOn.current) {
        player.stop();
      }
    };
  }, [isSeen, recorder, player]);
  useEffect(() => {
    players.add(player);
    return () => void players.delete(player);
  }, [player]);
  const isAppOpen = useIsAppOpen();
  useEffect(() => (isAppOpen ? () => player.stop() : undefined), [isAppOpen, player]);

  function startRecording() {
    // Or the microphone would hear the reply.
    players.forEach(one => one.stop());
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
    const beep = loadClip(BEEP.samples(), BEEP.rate, () => goOn(), true);
    beep.play();
    const late = setTimeout(() => goOn(), BEEP_MS);
    return () => {
      clearTimeout(late);
      beep.release();
    };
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
    addAudioChunk: (delta: string) => player.add(delta),
    /** The reply is complete. */
    finishPlayback: () => player.finish(),
    /** Cuts the reply off, with all that is still to come of it. */
    stopPlayback: () => player.stop(),
    /** To be called with each question: it ends the former reply, and lets its own be heard. */
    expectReply: () => player.expect(),
    /** To be called when the assistant opens a page: what it says about it is heard there. */
    speakOn: () => void (speaksOn.current = true),
  };
}
