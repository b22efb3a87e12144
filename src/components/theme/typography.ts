import type {TextStyle} from 'react-native';

import {isRTL} from '@/device/direction';
import {normalize} from '@/utils/sizing';

import {Fonts} from './fonts';

export type TypePreset = {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing?: number;
};

/** Arabic letters reach further below and above the line than Latin ones. */
const EXTRA_LINE = isRTL() ? 2 : 0;

/** Small type sits on a tight line, large type needs the same room at any size. */
function preset(fontFamily: string, size: number): TypePreset {
  const line = size + (size < 14 ? 4 : 6) + EXTRA_LINE;
  return {fontFamily, fontSize: normalize(size), lineHeight: normalize(line)};
}

/** Large Latin headings look loose without this; joined Arabic letters would come apart. */
const display = (size: number): TypePreset => ({
  ...preset(Fonts.BOLD, size),
  letterSpacing: isRTL() ? 0 : -0.3,
});

/** The type scale. `SB` is set in the bold face, as there is no semibold one. */
export const typography = {
  P1: preset(Fonts.REGULAR, 16),
  P1_MEDIUM: preset(Fonts.MEDIUM, 16),
  P1_SB: preset(Fonts.SEMIBOLD, 16),
  P1_BOLD: preset(Fonts.BOLD, 16),
  P2: preset(Fonts.REGULAR, 14),
  P2_MEDIUM: preset(Fonts.MEDIUM, 14),
  P2_SB: preset(Fonts.SEMIBOLD, 14),
  P2_BOLD: preset(Fonts.BOLD, 14),
  P3: preset(Fonts.REGULAR, 12),
  P3_MEDIUM: preset(Fonts.MEDIUM, 12),
  P3_SB: preset(Fonts.SEMIBOLD, 12),
  P3_BOLD: preset(Fonts.BOLD, 12),
  P4: preset(Fonts.REGULAR, 11),
  P4_MEDIUM: preset(Fonts.MEDIUM, 11),
  P4_BOLD: preset(Fonts.BOLD, 11),
  P5: preset(Fonts.REGULAR, 10),
  P5_MEDIUM: preset(Fonts.MEDIUM, 10),

  // Between the levels above, named by their size.
  P10: preset(Fonts.REGULAR, 10),
  P10_MEDIUM: preset(Fonts.MEDIUM, 10),
  P11_MEDIUM: preset(Fonts.MEDIUM, 11),
  P11_SB: preset(Fonts.SEMIBOLD, 11),
  P15: preset(Fonts.REGULAR, 15),
  P15_SB: preset(Fonts.SEMIBOLD, 15),

  H1: display(30),
  H2: display(24),
  H2_SB: display(24),
  H3: preset(Fonts.BOLD, 20),
  H3_M: preset(Fonts.MEDIUM, 20),
  H3_SB: preset(Fonts.SEMIBOLD, 20),
  H4: preset(Fonts.BOLD, 18),
  H4_R: preset(Fonts.REGULAR, 18),
  H4_L: preset(Fonts.DM_SANS_LIGHT, 18),
  H4_SB: preset(Fonts.SEMIBOLD, 18),
  H5: preset(Fonts.BOLD, 16),

  // A face at the usual size: most users set a size of their own.
  AEONIK_REGULAR: preset(Fonts.AEONIK_REGULAR, 14),
  AEONIK_MEDIUM: preset(Fonts.AEONIK_MEDIUM, 14),
  AEONIK_BOLD: preset(Fonts.AEONIK_BOLD, 14),
  AEONIK_BLACK: preset(Fonts.AEONIK_ARABIC_BLACK, 14),
  AEONIK_TRIAL_REGULAR: preset(Fonts.AEONIK_TRIAL_REGULAR, 14),
  AEONIK_TRIAL_BOLD: preset(Fonts.AEONIK_TRIAL_BOLD, 14),
  DM_SANS_MEDIUM_12: preset(Fonts.DM_SANS_MEDIUM, 12),
  DM_SANS_BOLD_12: preset(Fonts.DM_SANS_BOLD, 12),
  DM_SANS_BOLD_14: preset(Fonts.DM_SANS_BOLD, 14),
  ABC_GRAVITY_20: preset(Fonts.AEONIK_ARABIC_BLACK, 20),
  ABC_GRAVITY_SEMI_CONDENSED_UNLICENSED_TRIAL_16: preset(
    Fonts.ABC_GRAVITY_SEMI_CONDENSED_UNLICENSED_TRIAL,
    16,
  ),
} satisfies Record<string, TextStyle>;

export type TypeName = keyof typeof typography;
