import {useDesignSystem} from '@/components/theme/useDesignSystem';

export function useDs() {
  const {colors, isArabic, locale} = useDesignSystem();
  return {c: colors, arabic: isArabic, locale};
}
