const clip = <Name extends string>(
  name: Name,
  shape: ClipShape,
  motif: string,
  /** What is filmed, one after the other; see pictures/things.ts. */
  shots: string,
) => ({name, shape, seconds: 6, motif, shots});

/** The clips in `files/`. After a change here, run `make.ts`. */
export const CLIPS = [
  clip(
    'burger',
    'upright',
    '🍔 🍟 🥤',
    'burger.5a3018.f7b51e.e03a28.62b53a rings.dfa040.🧅 glass.f4a6b8.🍓',
  ),
  clip(
    'pizza',
    'upright',
    '🍕 🍅 🌿',
    'pizza.f3c14f.b52a1c pizza.d8432a.fff6e0.🌿 pasta.e2602c.🍅.🌿',
  ),
  clip('sushi', 'upright', '🍣 🍱 🥢', 'maki.f8835a.9cc653 pasta.edc46a.🍥.🥚 board.🍣.🍙.🍤.🍣'),
  clip('coffee', 'upright', '☕ 🥐 🍪', 'cup.b9783c.fff4e0 glass.cf9a5c plate.🥐'),
  clip(
    'sweets',
    'upright',
    '🍰 🍩 🍓',
    'cake.b3202f.fff6ea.🍒 squares.dc9a3c.7fae3c cake.5a3020.35190f.🍓',
  ),
  clip(
    'flowers',
    'upright',
    '💐 🌷 🌹',
    'bouquet.e9d8bd.🌹.🌼.🌸 bouquet.c99a62.🌻 bouquet.f7e6ea.🌷',
  ),
  clip(
    'kitchen',
    'wide',
    '🍢 🍚 🥗',
    'skewers.7a3a1c.dd9a3c rice.e5a437.🍗.🍋 salad.5fae3c.d9a556.🍅.🥒',
  ),
  clip('market', 'wide', '🧺 🥑 🍓', 'jar.c4203f.🍓 bottle.6b8a22.🫒 bag.5a3520.☕'),
] as const;

export type ClipShape = 'upright' | 'wide';
export type Clip = (typeof CLIPS)[number];
export type ClipName = Clip['name'];
