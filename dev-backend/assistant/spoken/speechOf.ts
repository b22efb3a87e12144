import {readFileSync} from 'node:fs';
import path from 'node:path';

import {ARABIC, type LanguageId} from '@/constants/enumerations';
import {resample} from '@/utils/voiceSound';

import type {Sentence} from './sentences';
import {decode, TELEPHONE_RATE} from './telephone';

/** The samples of a sentence, at the rate of all speech. */
export function speechOf(sentence: Sentence, language: LanguageId): Int16Array {
  const file = `${sentence}-${language === ARABIC ? 'ar' : 'en'}.ulaw`;
  const codes = readFileSync(path.join(__dirname, 'files', file));
  return resample(Int16Array.from(codes, decode), TELEPHONE_RATE);
}
