import {ARABIC, ENGLISH, type LanguageId} from '@/constants/enumerations';
import type {Language} from '@/i18n';

export type LanguageOption = {
  /** In the language itself. */
  name: string;
  englishName: string;
  code: Language;
  id: LanguageId;
};

export const LANGUAGE_OPTIONS: LanguageOption[] = [
  {name: 'عربي', englishName: 'Arabic', code: 'ar', id: ARABIC},
  {name: 'English', englishName: 'English', code: 'en', id: ENGLISH},
];
