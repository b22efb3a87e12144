import {StyleSheet, type StyleProp, type TextStyle} from 'react-native';

import {BLACK} from '@/constants/palette';
import {textEnd, textStart} from '@/device/direction';

import {Fonts} from './fonts';
import {type TypeName, typography} from './typography';

export type TextLook = {
  type?: TypeName;
  color?: TextStyle['color'];
  /** `left` is the side where the reader starts, in Arabic too. */
  textAlign?: TextStyle['textAlign'];
  del?: boolean;
  fontSize?: number;
  lineHeight?: number;
  fontWeight?: TextStyle['fontWeight'] | '';
  letterSpacing?: number;
};

const SIDES: {[Align in NonNullable<TextStyle['textAlign']>]?: TextStyle['textAlign']} = {
  left: textStart,
  right: textEnd,
};

const FACES = [
  {from: 800, family: Fonts.AEONIK_ARABIC_BLACK},
  {from: 600, family: Fonts.BOLD},
  {from: 500, family: Fonts.MEDIUM},
  {from: 0, family: Fonts.REGULAR},
];
const NAMED_WEIGHTS: Record<string, number> = {
  thin: 100,
  ultralight: 200,
  light: 300,
  normal: 400,
  regular: 400,
  medium: 500,
  semibold: 600,
  condensedBold: 700,
  bold: 700,
  heavy: 800,
  black: 900,
};

/**
 * Each weight is a family of its own. A weight left in the style would make the system thicken the
 * letters once more, and Arabic ones fall back to another font.
 */
export function withFace({fontWeight, ...style}: TextStyle): TextStyle {
  if (!fontWeight) {
    return style;
  }
  const weight = NAMED_WEIGHTS[fontWeight] ?? Number(fontWeight);
  return {...style, fontFamily: FACES.find(({from}) => weight >= from)?.family};
}

/** The preset, over it what the look changes, and last the caller's own style. */
export function textStyle(look: TextLook, style?: StyleProp<TextStyle>): TextStyle {
  const preset = typography[look.type ?? 'P2'];
  const own = StyleSheet.flatten(style) ?? {};
  const whole: TextStyle = {
    ...preset,
    color: look.color ?? BLACK,
    textAlign: SIDES[look.textAlign ?? 'left'] ?? look.textAlign,
    fontSize: look.fontSize || preset.fontSize,
    fontWeight: look.fontWeight || undefined,
    letterSpacing: look.letterSpacing || preset.letterSpacing,
    textDecorationLine: look.del ? 'line-through' : undefined,
    ...own,
  };
  if (!('lineHeight' in own)) {
    // A larger size needs a higher line, or its letters are cut.
    const growth = (whole.fontSize ?? preset.fontSize) / preset.fontSize;
    whole.lineHeight = look.lineHeight || Math.round(preset.lineHeight * growth);
  }
  return withFace(whole);
}
