type Size = {width: number; height: number};

/** The size that fits into a square; nothing for one that fits already. */
export function fitted({width, height}: Size, maxSide = Infinity): Size | undefined {
  const scale = maxSide / Math.max(width, height);
  return scale < 1
    ? {width: Math.round(width * scale), height: Math.round(height * scale)}
    : undefined;
}
