import type {PickOptions} from './types';

type Size = {width: number; height: number};

/** The size in which a photo is to be drawn anew; nothing for one that can stay as it is. */
export function fitted(
  {width, height}: Size,
  {maxSide = Infinity, maxPixels = Infinity, asJpeg}: PickOptions,
  type = 'image/jpeg',
): Size | undefined {
  const scale = Math.min(
    1,
    maxSide / Math.max(width, height),
    Math.sqrt(maxPixels / (width * height)),
  );
  return scale < 1 || (asJpeg && type !== 'image/jpeg')
    ? {width: Math.round(width * scale), height: Math.round(height * scale)}
    : undefined;
}
