import type {TypeName} from '@/components/theme';
import {colors} from '@/constants/palette';
import {hp} from '@/utils/sizing';

const {pearls, prime} = colors.app;

/** Label, icon and spinner take `color`. */
export const VARIANTS = {
  primary: {color: colors.white, backgroundColor: colors.primary},
  /** For what belongs to the membership. Its own colours, which the operator may change, are not for buttons. */
  pro: {color: colors.white, backgroundColor: colors.primary},
  primary_text: {color: colors.primary, backgroundColor: 'transparent'},
  primary_light: {color: colors.white, backgroundColor: colors.primary_light},
  secondary: {color: colors.black, backgroundColor: colors.secondary.button},
  dark: {color: colors.white, backgroundColor: colors.TextSelected},
  default: {color: colors.black, backgroundColor: colors.white},
  danger: {color: colors.red.tag, backgroundColor: 'transparent'},
  danger_fill: {color: colors.white, backgroundColor: '#D11A2A'},
  error: {color: colors.red.tag, backgroundColor: '#FFEFED'},
  grey: {color: colors.white, backgroundColor: 'rgba(255, 255, 255, .2)'},
  surface_secondary: {color: pearls.text, backgroundColor: pearls.surface_secondary},
  prime: {color: colors.white, backgroundColor: prime.blur},
} as const;

type Size = {
  padding: {paddingVertical: number; paddingHorizontal: number};
  icon: number;
  label: TypeName;
};

const size = (vertical: number, horizontal: number, icon: number, label: TypeName): Size => ({
  padding: {paddingVertical: hp(vertical), paddingHorizontal: hp(horizontal)},
  icon: hp(icon),
  label,
});

export const SIZES = {
  large: size(18, 18, 24, 'P1_BOLD'),
  medium: size(16, 16, 20, 'P1_SB'),
  small: size(12, 16, 16, 'P2_MEDIUM'),
  x: size(10, 16, 16, 'P2_MEDIUM'),
  xs: size(8, 12, 16, 'P3_MEDIUM'),
  xxs: size(6, 12, 16, 'P3_MEDIUM'),
};

export type ButtonVariant = keyof typeof VARIANTS;
export type ButtonSize = keyof typeof SIZES;
