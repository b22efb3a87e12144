/** Mixes a hex colour with white; any other colour text comes back as it is. */
export function lightenHex(colour: string, factor = 0.72): string {
  const bare = colour.replace('#', '').trim();
  const digits = bare.length === 3 ? bare.replace(/./g, '$&$&') : bare.slice(0, 6);
  if (!/^[\da-f]{6}$/i.test(digits)) {
    return colour;
  }
  const lighten = (pair: string) => {
    const channel = parseInt(pair, 16);
    return Math.round(channel + (255 - channel) * factor)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${digits.replace(/../g, lighten)}`;
}
