type Fields = Record<string, unknown>;

/** A value from outside as one segment of a path: it cannot lead to another address. */
export function segment(value: unknown): string {
  const written = typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  if (['', '.', '..'].includes(written)) {
    throw new Error('This value cannot stand in a path');
  }
  return encodeURIComponent(written);
}

/** Fills each ":name" of a path from the fields, and gives back the fields that are left. */
export function fillPath(pattern: string, fields: Fields): {path: string; rest: Fields} {
  const rest = {...fields};
  const path = pattern.replace(/:(\w+)/g, (_, name: string) => {
    delete rest[name];
    return segment(fields[name]);
  });
  return {path, rest};
}
