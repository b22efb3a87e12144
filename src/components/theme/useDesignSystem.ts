import {semanticColors, ThemeContext} from '@brevant/design-system';
import {useContext} from 'react';

import {isRTL} from '@/device/direction';

const isArabic = isRTL();
const locale = isArabic ? 'ar' : 'en';

/** The design system's colours in the current theme, and the key into its type scale. */
export function useDesignSystem() {
  const {isDark} = useContext(ThemeContext);
  return {colors: semanticColors[isDark ? 'dark' : 'light'], locale, isArabic} as const;
}
