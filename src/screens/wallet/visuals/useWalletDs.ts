import {typography} from '@brevant/design-system';

import {useDesignSystem} from '@/components/theme/useDesignSystem';

export function useWalletDs() {
  const {colors: c, isArabic: arabic, locale} = useDesignSystem();
  return {c, arabic, locale, typography};
}
