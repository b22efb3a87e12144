import path from 'node:path';

import {GlobalFonts} from '@napi-rs/canvas';

import type {Pen} from './pen';

const FONTS = path.join(__dirname, '../../design-system/assets/fonts');
const WEIGHTS = ['Black', 'Bold', 'Medium'] as const;

for (const weight of WEIGHTS) {
  GlobalFonts.registerFromPath(path.join(FONTS, `Rubik-${weight}.ttf`), `Town${weight}`);
}

export type Weight = (typeof WEIGHTS)[number];
export type Block = {
  lines: string[];
  size: number;
  weight: Weight;
  leading: number;
  height: number;
};

export const isArabic = (text: string) => /\p{Script=Arabic}/u.test(text);

function setFont(pen: Pen, weight: Weight, size: number) {
  pen.font = `${size}px Town${weight}`;
  pen.textBaseline = 'middle';
}

function wrap(pen: Pen, text: string, width: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ').filter(Boolean)) {
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && pen.measureText(longer).width <= width) {
      lines[lines.length - 1] = longer;
    } else {
      lines.push(word);
    }
  }
  return lines;
}

const SMALLEST = 12;

/** The text in the largest size, up to `size`, at which it fits the width and the lines. */
export function fit(
  pen: Pen,
  text: string,
  weight: Weight,
  size: number,
  width: number,
  most: number,
): Block {
  setFont(pen, weight, size);
  const lines = wrap(pen, text, width);
  const fits = lines.length <= most && lines.every(one => pen.measureText(one).width <= width);
  if (!fits && size > SMALLEST) {
    return fit(pen, text, weight, size - 2, width, most);
  }
  const leading = size * (isArabic(text) ? 1.3 : 1.12);
  return {lines, size, weight, leading, height: lines.length * leading};
}

export function write(
  pen: Pen,
  block: Block,
  colour: string,
  x: number,
  top: number,
  align: 'left' | 'center' | 'right',
) {
  setFont(pen, block.weight, block.size);
  pen.fillStyle = colour;
  pen.direction = isArabic(block.lines.join('')) ? 'rtl' : 'ltr';
  pen.textAlign = align;
  block.lines.forEach((text, index) => pen.fillText(text, x, top + (index + 0.5) * block.leading));
}
