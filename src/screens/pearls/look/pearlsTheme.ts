import {colors} from '@/constants/palette';

export const pearlsTheme = colors.app.pearls;
