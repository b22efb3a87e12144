import {readFileSync} from 'node:fs';
import path from 'node:path';

import {ARABIC, type LanguageId} from '@/constants/enumerations';
import {resample} from '@/utils/voiceSound';

import type {Sentence} from './sentences';
import {decode, TELEPHONE_RATE} from './telephone';

/** A sentence as a telephone carries it, which calls take as it is. */
export const telephoneSpeechOf = (sentence: Sentence, language: LanguageId): Buffer =>
  readFileSync(
    path.join(__dirname, 'files', `${sentence}-${language === ARABIC ? 'ar' : 'en'}.ulaw`),
  );

/** The samples of a sentence, at the rate of all speech. */
export const speechOf = (sentence: Sentence, language: LanguageId): Int16Array =>
  resample(Int16Array.from(telephoneSpeechOf(sentence, language), decode), TELEPHONE_RATE);
