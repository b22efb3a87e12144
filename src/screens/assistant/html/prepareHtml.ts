import {fontFiles} from '@brevant/design-system';

import {isRTL} from '@/device/direction';
import {readFont} from '@/device/fonts/readFont';

/** The operator's names of the faces that pages of answers are written in. */
const FONTS = {
  abc: 'AeonikArabic-Regular.otf',
  aeonik: 'AeonikArabic-Medium.otf',
  aeonikAr: 'AeonikArabic-Medium.otf',
};

const read = new Map<string, string>();

/** Nothing for a file that cannot be read; the next page tries again. */
export async function loadFontBase64(name: string): Promise<string | undefined> {
  const known = read.get(name);
  if (known) {
    return known;
  }
  const file = Object.entries(fontFiles).find(([family]) => name.startsWith(`${family}.`))?.[1];
  try {
    const content = file === undefined ? '' : await readFont(file);
    read.set(name, content);
    return content || undefined;
  } catch {
    return undefined;
  }
}

const ARABIC_SIGNS = [/\blanguage\s*:\s*1\b/, /\blang=["']ar["']/i, /\bdir=["']rtl["']/i];

export const usesArabicAeonik = (html: string): boolean =>
  isRTL() || ARABIC_SIGNS.some(sign => sign.test(html));

async function faceOf(family: string, file: string): Promise<string> {
  const content = await loadFontBase64(file);
  const format = file.endsWith('.otf') ? 'opentype' : 'truetype';
  return content
    ? `@font-face{font-family:${family};src:url(data:font/${format};base64,${content}) format(${format});}`
    : '';
}

const styleWith = (faces: string) => `<style id="movaro-fe-fonts">
html,body{margin:0;padding:0;width:100%;background:transparent;overflow:hidden;-webkit-font-smoothing:antialiased;-webkit-text-size-adjust:100%}
img,iframe,canvas,svg,video{max-width:100%}
${faces}
.font-abc{font-family:MovaroAbc,sans-serif!important}
.font-aeonik{font-family:MovaroAeonik,sans-serif!important}
</style>`;

type Options = {direction?: 'rtl' | 'ltr'};

/** Makes a page of what the assistant has sent: with the app's faces, and without margins or a ground. */
export async function prepareMovaroAiHtmlAsync(html: unknown, {direction}: Options = {}) {
  if (typeof html !== 'string' || !html.trim()) {
    return '';
  }
  const faces = await Promise.all([
    faceOf('MovaroAbc', FONTS.abc),
    faceOf('MovaroAeonik', usesArabicAeonik(html) ? FONTS.aeonikAr : FONTS.aeonik),
  ]);
  const style = styleWith(faces.join(''));
  return /<\/head>/i.test(html)
    ? html.replace(/<\/head>/i, end => style + end)
    : `<!doctype html><html dir="${direction ?? (isRTL() ? 'rtl' : 'ltr')}"><head><meta name="viewport" content="width=device-width,initial-scale=1">${style}</head><body>${html}</body></html>`;
}
