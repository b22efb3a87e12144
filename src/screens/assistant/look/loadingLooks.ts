/**
 * Holds the phrases shown while an answer is awaited, each with its text key, icon, small picture
 * and colour. One helper builds every entry: `spells` becomes the key `assistant_spells`, and the
 * number 4 picks the fifth icon colour. The eight phrases that take turns use each icon colour
 * once.
 */
export type LoadingState = 'sending' | 'searching' | 'loading';
export type LoadingVisual = 'dots' | 'bars' | 'waves' | 'particles';

export const iconColors = [
  '#FF6B6B',
  '#4ECDC4',
  '#FFE66D',
  '#95E1D3',
  '#F38181',
  '#AA96DA',
  '#9719B9',
  '#FF8B94',
];

/** The accents of the small pictures. */
export const colorPalette = [
  '#9719B9',
  '#FF6B6B',
  '#4ECDC4',
  '#FFE66D',
  '#95E1D3',
  '#F38181',
  '#AA96DA',
  '#FCBAD3',
  '#FF8B94',
  '#A8E6CF',
];

export type LoadingLook = {
  /** Of its text. */
  key: string;
  text: string;
  icon: string;
  visual: LoadingVisual;
  /**
   * Undefined when the number given to `look` lies outside `iconColors`.
   */
  iconColor: string | undefined;
};

const look = (
  key: string,
  text: string,
  icon: string,
  visual: LoadingVisual,
  color: number,
): LoadingLook => ({key: `assistant_${key}`, text, icon, visual, iconColor: iconColors[color]});

/** What the assistant says while it works, in turn. */
export const loadingMessages = [
  look('spells', 'Casting spells...', 'magic-line', 'dots', 4),
  look('potions', 'Brewing potions...', 'restaurant-line', 'bars', 0),
  look('wisdom', 'Summoning wisdom...', 'rocket-line', 'waves', 1),
  look('stars', 'The stars align...', 'star-line', 'particles', 2),
  look('scrolls', 'Consulting ancient scrolls...', 'search-line', 'dots', 3),
  look('weaving', 'Weaving the answer...', 'tools-line', 'bars', 5),
  look('forming', 'A spell is forming...', 'time-line', 'waves', 6),
  look('magic', 'The magic is working...', 'lightbulb-line', 'particles', 7),
];

/**
 * This and the next stand outside `loadingMessages`, as each belongs to a state of its own and
 * does not take turns.
 */
export const SENDING = look('sending', 'Sending your message...', 'send-plane-line', 'dots', 1);
export const SEARCHING = look(
  'searching',
  'Consulting the crystal ball...',
  'search-line',
  'dots',
  3,
);
