/** Addresses of drawn pictures: routes/pictures.ts shows what each shape looks like. */
type Shape = 'square' | 'cover' | 'advert' | 'icon' | 'avatar' | 'ground';

/** Emoji, such as "🍔"; covers and adverts take several, with blanks between them, and a text. */
export function picture(origin: string, shape: Shape, emoji: string, text?: string): string {
  const codes = emoji.split(' ').map(one => {
    return Array.from(one, character => character.codePointAt(0)?.toString(16)).join('-');
  });
  const query = text ? `?text=${encodeURIComponent(text)}` : '';
  return `${origin}/pictures/${shape}/${codes.join('_')}.svg${query}`;
}

/** A vendor's sign: its initials, in a look that its name decides. */
export function logoPicture(origin: string, englishName: string): string {
  const slug = englishName.toLowerCase().replaceAll(/[^a-z0-9]+/g, '-');
  return `${origin}/pictures/logo/${slug}.svg`;
}

export function flagPicture(origin: string, region: string): string {
  return `${origin}/pictures/flag/${region.toLowerCase()}.svg`;
}
