import {useVerticalTheme} from '@/components/theme/useVerticalTheme';

/** Behind the white icon of a button that may lie over a light picture. */
export const BUTTON_SHADE = {backgroundColor: 'rgba(0, 0, 0, 0.45)'};

/** The dark colours while the flag "prime" is on, whichever vertical is current. */
export const usePrimeTheme = () => useVerticalTheme(undefined, false).theme;
