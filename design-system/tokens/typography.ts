import {Dimensions} from 'react-native';

/** Type keeps its size from this width up, and shrinks half as much as a narrower screen does. */
const DRAWN_FOR = 375;
const SCALE = Math.min(1, (1 + Dimensions.get('window').width / DRAWN_FOR) / 2);

const fitted = (points: number) => Math.round(points * SCALE * 2) / 2;

const fontFace = {
  arabicBlack: 'AeonikArabic-Black',
  arabicBold: 'AeonikArabic-Bold',
  arabicMedium: 'AeonikArabic-Medium',
  arabicRegular: 'AeonikArabic-Regular',
} as const;

type Decoration = 'none' | 'underline' | 'line-through';

export type TypeStyle = Readonly<{
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  textDecorationLine: Decoration;
}>;

/** Both languages share one record: the faces hold Latin and Arabic letters alike. */
export type TypeEntry = Readonly<{en: TypeStyle; ar: TypeStyle}>;

function entry(style: TypeStyle): TypeEntry {
  return {en: style, ar: style};
}

function accentStyle(fontSize: number, lineHeight: number, letterSpacing = 0): TypeEntry {
  return entry({
    fontFamily: fontFace.arabicBlack,
    fontSize: fitted(fontSize),
    lineHeight: fitted(lineHeight),
    letterSpacing,
    textDecorationLine: 'none',
  });
}

function titleStyle(fontSize: number, lineHeight: number): TypeEntry {
  return accentStyle(fontSize, lineHeight, -0.4);
}

function bodyStyle(
  face: keyof typeof fontFace,
  fontSize: number,
  lineHeight: number,
  textDecorationLine: Decoration = 'none',
): TypeEntry {
  return entry({
    fontFamily: fontFace[face],
    fontSize: fitted(fontSize),
    lineHeight: fitted(lineHeight),
    letterSpacing: 0,
    textDecorationLine,
  });
}

export const typography = {
  title: {
    page: titleStyle(28, 32),
    section: titleStyle(24, 28),
  },
  bodyL: {
    bold: bodyStyle('arabicBold', 20, 24),
    medium: bodyStyle('arabicMedium', 20, 24),
    regular: bodyStyle('arabicRegular', 20, 28),
    accent: accentStyle(20, 24),
  },
  bodyM: {
    bold: bodyStyle('arabicBold', 16, 20),
    medium: bodyStyle('arabicMedium', 16, 20),
    regular: bodyStyle('arabicRegular', 16, 24),
    accent: accentStyle(16, 20, -0.4),
  },
  bodyS: {
    bold: bodyStyle('arabicBold', 14, 16),
    medium: bodyStyle('arabicMedium', 14, 16),
    regular: bodyStyle('arabicRegular', 14, 20),
    accent: accentStyle(14, 16, -0.4),
  },
  caption: {
    bold: bodyStyle('arabicBold', 12, 16),
    medium: bodyStyle('arabicMedium', 12, 16),
    regular: bodyStyle('arabicRegular', 12, 16),
  },
  special: {
    strikethrough: bodyStyle('arabicRegular', 12, 16, 'line-through'),
    inlineLinkL: bodyStyle('arabicMedium', 16, 20, 'underline'),
    inlineLinkM: bodyStyle('arabicMedium', 14, 16, 'underline'),
    inlineLinkS: bodyStyle('arabicMedium', 12, 16, 'underline'),
  },
} as const;
