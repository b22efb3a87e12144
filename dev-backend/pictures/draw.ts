import {emojiImage} from './emoji';
import {groundOf, hash, inkOf} from './grounds';

const FONT = `font-family="Readex Pro, Segoe UI, Noto Sans, Noto Sans Arabic, sans-serif"`;

type Drawing = (codes: string[], text: string) => string;

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

function image(code: string | undefined, x: number, y: number, size: number, turn = 0): string {
  const href = code && emojiImage(code);
  const place = `x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}"`;
  return href ? `<image ${place} transform="rotate(${turn} ${x} ${y})" href="${href}"/>` : '';
}

function ground(seed: string, width: number, height: number): string {
  const [light, deep] = groundOf(seed);
  return `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>
    <radialGradient id="s"><stop stop-color="#000" stop-opacity=".22"/><stop offset="1" stop-color="#000" stop-opacity="0"/></radialGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#g)"/>`;
}

const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width / 11}" fill="url(#s)"/>`;

const glow = (x: number, y: number, radius: number, strength = 0.35) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="#fff" opacity="${strength}"/>`;

function words(text: string, x: number, y: number, size: number, ink: string): string {
  const lines = text.split('|').map((line, index) => {
    const style = index ? `font-size="${size * 0.5}" opacity=".8"` : `font-size="${size}"`;
    const weight = index ? 500 : 700;
    return `<text x="${x}" y="${y + index * size}" ${style} font-weight="${weight}" text-anchor="middle">${escape(line)}</text>`;
  });
  return `<g fill="${ink}" ${FONT}>${lines.join('')}</g>`;
}

const escape = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** Products, dishes and categories. */
const square: Drawing = ([code = '']) =>
  svg(
    400,
    400,
    ground(code, 400, 400) +
      glow(200, 195, 150) +
      shadow(200, 318, 220) +
      image(code, 200, 195, 236),
  );

/** Wide banners and vendor covers: one motif in the middle, so that any crop keeps it. */
const cover: Drawing = (codes, text) => {
  const [main = '', second = main, third = second] = codes;
  const [, , ink] = groundOf(codes.join());
  const y = text ? 200 : 255;
  return svg(
    1040,
    520,
    ground(codes.join(), 1040, 520) +
      glow(520, 560, 420, 0.28) +
      glow(110, 60, 150, 0.22) +
      glow(960, 120, 90, 0.22) +
      shadow(520, y + 168, 320) +
      image(second, 225, y + 40, 225, -12) +
      image(third, 815, y + 40, 225, 12) +
      image(main, 520, y, 340) +
      (text && words(text, 520, 446, 54, ink)),
  );
};

/** Full pages, 5 to 8. */
const advert: Drawing = (codes, text) => {
  const [main = '', second = main, third = second] = codes;
  const [, , ink] = groundOf(codes.join());
  return svg(
    1000,
    1600,
    ground(codes.join(), 1000, 1600) +
      glow(500, 760, 430, 0.4) +
      glow(120, 180, 190, 0.25) +
      glow(930, 1420, 260, 0.25) +
      image(second, 215, 1260, 270, -14) +
      image(third, 790, 1240, 270, 14) +
      shadow(500, 1080, 440) +
      image(main, 500, 760, 500) +
      words(text, 500, 250, 88, ink),
  );
};

const icon: Drawing = ([code = '']) => svg(256, 256, image(code, 128, 128, 256));

const avatar: Drawing = ([code = '']) =>
  svg(256, 256, ground(code, 256, 256) + image(code, 128, 140, 200));

/** A full page to write on. */
const empty: Drawing = ([code = '']) =>
  svg(1000, 1600, ground(code, 1000, 1600) + glow(500, 1500, 620, 0.3) + glow(900, 120, 200, 0.3));

export const DRAWINGS: Record<string, Drawing> = {
  square,
  cover,
  advert,
  icon,
  avatar,
  ground: empty,
};

/** A sign with initials, in one of three looks. */
export function drawLogo(slug: string): string {
  const parts = slug.split('-').filter(part => part && !['the', 'and', 'of', 'al'].includes(part));
  const initials = parts.slice(0, 2).map(part => part.charAt(0).toUpperCase());
  const ink = inkOf(slug);
  const [light] = groundOf(slug);
  const looks = [
    [
      ink,
      '#fff',
      `<circle cx="100" cy="100" r="78" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="3"/>`,
    ],
    [light, ink, `<path d="M52 148h96" stroke="${ink}" stroke-width="6" stroke-linecap="round"/>`],
    [ink, '#fff', `<path d="M0 150Q50 120 100 150T200 150V200H0Z" fill="#fff" opacity=".18"/>`],
  ] as const;
  const [ground, letters, ornament] = looks[(hash(slug) >>> 4) % looks.length] ?? looks[0];
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${ground}"/>${ornament}
    <text x="100" y="127" font-size="78" font-weight="700" text-anchor="middle" fill="${letters}" ${FONT}>${initials.join('')}</text>`,
  );
}
