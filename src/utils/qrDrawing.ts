import {toQR} from 'toqr';

function modulesOf(value: string) {
  try {
    return toQR(value);
  } catch {
    return undefined;
  }
}

/** A text's QR code as one path on a grid of `side` modules. Nothing for an empty or too long text. */
export function qrDrawing(value: string) {
  const modules = value === '' ? undefined : modulesOf(value);
  if (!modules) {
    return undefined;
  }
  const side = Math.sqrt(modules.length);
  const path = Array.from(modules, (isDark, index) =>
    isDark ? `M${index % side} ${Math.floor(index / side)}h1v1h-1z` : '',
  ).join('');
  return {side, path};
}
