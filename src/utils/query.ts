export type Query = Record<string, string | null | (string | null)[]>;

/** A badly encoded text is taken as it stands. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
}

/** The query of an address: a name given twice has a list, one without "=" has null. */
export function readQuery(address: string): Query {
  const text = address.split('#')[0]?.split('?').slice(1).join('?') ?? '';
  const query: Query = {};
  for (const part of text.split('&').filter(Boolean)) {
    const [name = '', ...rest] = part.split('=');
    const value = part.includes('=') ? decode(rest.join('=')) : null;
    const earlier = query[decode(name)];
    query[decode(name)] = earlier === undefined ? value : [earlier, value].flat();
  }
  return query;
}
