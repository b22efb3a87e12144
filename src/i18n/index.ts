import {isRTL} from '@/device/direction';

import {ar} from './ar';
import {en} from './en';

export type Language = 'en' | 'ar';

const resources: Record<Language, Record<string, string>> = {en, ar};

/** The texts that the app brings itself: those it needs before, or without, the server's table. */
const i18n = {
  language: (isRTL() ? 'ar' : 'en') as Language,
  async changeLanguage(language: Language) {
    i18n.language = language;
  },
  /** The text, or nothing when the catalogue has none under this key. */
  t: (key: string): string | undefined => resources[i18n.language][key],
};

export default i18n;
