import {fontFiles} from '@brevant/design-system';

import {Fonts} from './fonts';
import {textStyle} from './textStyle';
import {typography} from './typography';

test('every font name and preset has a file', () => {
  const used = [...Object.values(Fonts), ...Object.values(typography).map(type => type.fontFamily)];
  expect(used.filter(family => !(family in fontFiles))).toEqual([]);
});

test('a weight becomes a face, so that no system thickens the letters', () => {
  const face = (style: object) => {
    const {fontFamily, fontWeight} = textStyle({type: 'P2_MEDIUM'}, style);
    return [fontFamily, fontWeight];
  };
  expect(face({})).toEqual([Fonts.MEDIUM, undefined]);
  expect(face({fontWeight: 'bold'})).toEqual([Fonts.BOLD, undefined]);
  expect(face({fontWeight: '400'})).toEqual([Fonts.REGULAR, undefined]);
  expect(face({fontWeight: 900})).toEqual([Fonts.AEONIK_ARABIC_BLACK, undefined]);
});

test('a larger size raises the line, unless the caller sets one', () => {
  const {fontSize, lineHeight} = typography.P2;
  expect(textStyle({fontSize: fontSize * 2}).lineHeight).toBe(lineHeight * 2);
  expect(textStyle({}, {fontSize: fontSize * 2, lineHeight: 30}).lineHeight).toBe(30);
});
