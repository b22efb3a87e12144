import {setTimeout as wait} from 'node:timers/promises';

import type {LanguageId} from '@/constants/enumerations';
import {base64OfSamples, VOICE_RATE} from '@/utils/voiceSound';

import type {Sentence} from './sentences';
import {speechOf} from './speechOf';

const PIECE = VOICE_RATE / 5;
/** Speech is made faster than it is heard. */
const BETWEEN_PIECES_MS = 20;

type Way = {language: LanguageId; send: (frame: object) => void; signal: AbortSignal};

/** Sends a spoken answer in pieces. */
export async function speak(sentence: Sentence, {language, send, signal}: Way) {
  const samples = speechOf(sentence, language);
  for (let at = 0; at < samples.length; at += PIECE) {
    const delta = base64OfSamples(samples.subarray(at, at + PIECE));
    send({type: 'response.output_audio.delta', delta});
    await wait(BETWEEN_PIECES_MS, undefined, {signal});
  }
  send({type: 'audio.done'});
}
