import {setTimeout as wait} from 'node:timers/promises';

import type {LanguageId} from '@/constants/enumerations';
import {base64OfBytes} from '@/utils/bytes';
import {VOICE_RATE} from '@/utils/voiceSound';

import type {Sentence} from './sentences';
import {speechOf} from './speechOf';

/** In bytes. An odd number: speech may be cut in the middle of a sample. */
const PIECE = (2 * VOICE_RATE) / 5 + 1;
/** Speech is made faster than it is heard. */
const BETWEEN_PIECES_MS = 20;

type Way = {language: LanguageId; send: (frame: object) => void; signal: AbortSignal};

/** Sends a spoken answer in pieces. */
export async function speak(sentence: Sentence, {language, send, signal}: Way) {
  const bytes = new Uint8Array(speechOf(sentence, language).buffer);
  for (let at = 0; at < bytes.length; at += PIECE) {
    const delta = base64OfBytes(bytes.subarray(at, at + PIECE));
    send({type: 'response.output_audio.delta', delta});
    await wait(BETWEEN_PIECES_MS, undefined, {signal});
  }
  send({type: 'audio.done'});
}
