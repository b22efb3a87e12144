import {colors} from '@/constants/palette';

type Look = {icon?: string; badge?: string; color: string};

export const snackbarVariants = {
  default: {icon: 'ri-information-line', badge: '#4C67FF', color: colors.white},
  error: {icon: 'ri-information-line', badge: colors.red.tag, color: colors.white},
  delete: {icon: 'ri-delete-bin-line', badge: colors.primary, color: colors.white},
  success: {icon: 'ri-check-line', badge: '#005C24', color: colors.white},
  error_icon: {badge: colors.transparant, color: colors.red.tag},
} satisfies Record<string, Look>;

export type SnackbarVariant = keyof typeof snackbarVariants;

export const snackbarLook = (variant: SnackbarVariant): Look =>
  snackbarVariants[variant] ?? {color: colors.white};
