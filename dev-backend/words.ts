import type {LanguageId} from '@/constants/enumerations';

export type Words = readonly [english: string, arabic: string];

/** Says something in the language of whoever asks. */
export const say = (words: Words, {language}: {language: LanguageId}) => words[language];

export function arabicMinutes(minutes: number): string {
  const few = minutes <= 10 ? 'دقائق' : 'دقيقة';
  return ['دقيقة', 'دقيقتان'][minutes - 1] ?? `${minutes} ${few}`;
}
