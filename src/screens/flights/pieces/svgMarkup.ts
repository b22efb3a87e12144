const PERCENT = String.raw`(\d+(?:\.\d+)?)%`;
const PERCENT_RGB = new RegExp(
  String.raw`rgb\(${PERCENT}\s*,\s*${PERCENT}\s*,\s*${PERCENT}\)`,
  'gi',
);

const channel = (percent: string) =>
  Math.round((Number(percent) / 100) * 255)
    .toString(16)
    .padStart(2, '0');

/** Phones do not draw colours in percent, which drawing programs write. */
export const convertPercentRgbToHex = (svg: string): string =>
  svg.replace(
    PERCENT_RGB,
    (_, red: string, green: string, blue: string) =>
      `#${channel(red)}${channel(green)}${channel(blue)}`,
  );

export const isSvg = (address: string) => address.toLowerCase().endsWith('.svg');

async function fetchMarkup(address: string): Promise<string> {
  const response = await fetch(address);
  const markup = response.ok ? await response.text() : '';
  if (!markup.includes('<svg')) {
    throw new Error(`No drawing came: status ${response.status}`);
  }
  return convertPercentRgbToHex(markup);
}

const drawings = new Map<string, Promise<string>>();

/** Many cards show the same logo, so each address is asked for once; a failure is not kept. */
export function loadSvg(address: string): Promise<string> {
  const known = drawings.get(address);
  if (known) {
    return known;
  }
  const markup = fetchMarkup(address);
  drawings.set(address, markup);
  markup.catch(() => drawings.delete(address));
  return markup;
}
