import {useVerticalTheme} from '@/components/theme/useVerticalTheme';

/** The dark colours while the flag "prime" is on, whichever vertical is current. */
export const usePrimeTheme = () => useVerticalTheme(undefined, false).theme;
