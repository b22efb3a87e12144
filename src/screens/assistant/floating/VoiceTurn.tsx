import {useEffect, useEffectEvent} from 'react';

import {useVoiceTurn, type VoiceStep} from './useVoiceTurn';

/** What the finger on the button does, or did last. */
export type Hold = 'held' | 'released' | 'cancelled';
export type Turn = {isRecording: boolean; step: VoiceStep};

type Props = {hold: Hold; onChange: (turn: Turn) => void};

const STEPS = {held: 'begin', released: 'finish', cancelled: 'cancel'} as const;

/** Hears and answers what is asked while the button is held. It draws nothing. */
export default function VoiceTurn({hold, onChange}: Props) {
  const turn = useVoiceTurn();
  const {isRecording, step} = turn;
  const follow = useEffectEvent(() => void turn[STEPS[hold]]());
  useEffect(() => follow(), [hold]);
  useEffect(() => onChange({isRecording, step}), [onChange, isRecording, step]);
  return null;
}
