const read = (version: string) => version.split('.').map(part => Number(part) || 0);

const HOLDS: Record<string, (difference: number) => boolean> = {
  '<': difference => difference < 0,
  '<=': difference => difference <= 0,
  '>': difference => difference > 0,
  '>=': difference => difference >= 0,
  '==': difference => difference === 0,
};

/** Whether "1.2.10" stands in this relation to "1.3". Anything but texts gives false. */
export function compareVersions(a: unknown, b: unknown, operator = '<'): boolean {
  if (typeof a !== 'string' || typeof b !== 'string') {
    return false;
  }
  const [left, right] = [read(a), read(b)];
  const length = Math.max(left.length, right.length);
  const difference = Array.from(
    {length},
    (_, index) => (left[index] ?? 0) - (right[index] ?? 0),
  ).find(part => part !== 0);
  return HOLDS[operator]?.(difference ?? 0) ?? false;
}
