/**
 * Makes the speech in `files/`: `npx tsx dev-backend/assistant/spoken/make.ts`. Only this script needs
 * espeak-ng.
 */
import {execFileSync} from 'node:child_process';
import {mkdirSync, writeFileSync} from 'node:fs';
import path from 'node:path';

import {resample} from '@/utils/voiceSound';

import {SENTENCES} from './sentences';
import {encode, TELEPHONE_RATE} from './telephone';

const FILES = path.join(__dirname, 'files');
const VOICES = [
  ['en', 'en-gb'],
  ['ar', 'ar'],
] as const;
const HEADER = 44;
const RATE_AT = 24;

mkdirSync(FILES, {recursive: true});
for (const [name, words] of Object.entries(SENTENCES)) {
  VOICES.forEach(([language, voice], index) => {
    const wav = execFileSync('espeak-ng', [
      '-v',
      voice,
      '-s',
      '140',
      '--stdout',
      words[index] ?? '',
    ]);
    const bytes = Uint8Array.from(wav.subarray(HEADER));
    const samples = new Int16Array(bytes.buffer, 0, Math.floor(bytes.length / 2));
    const spoken = resample(samples, wav.readUInt32LE(RATE_AT), TELEPHONE_RATE);
    writeFileSync(path.join(FILES, `${name}-${language}.ulaw`), Uint8Array.from(spoken, encode));
  });
}
