/** At least two stops, first one first. */
export type Gradient = readonly [string, string, ...string[]];
const gradient = (...stops: Gradient): Gradient => stops;

export const PRIMARY = '#7C1CDA';
export const WHITE = '#FFFFFF';
export const BLACK = '#1C1C1C';
export const BG_DEFAULT = '#F3F6FB';
export const BG_DEFAULT_V2 = '#F3F2F7';
export const BG_DISABLED = '#F8F9FC';
/** No screen uses it. */
export const BG_ALERT = '#E7F1DE';
export const BG_ERROR = '#FFE9E8';
export const BORDER = '#E3E5EC';
export const SECONDARY = '#00000099';
export const TERTIARY = '#AFBACF';
export const CHARCOL = '#c5c7c5';
export const PlACEHOLDER = '#a9a6a6';
export const DISABLED = '#B9B8BB';
export const SELECTED = '#29084B';
export const SUCCESS = '#7EC98A';
export const ERROR = '#F67F7F';
export const ALERT = '#FFBA52';
export const ORANGE = '#FA8334';
export const LIGHT_RED = '#FFEFED';
export const BTN_SECONDARY = '#EFF2F9';
export const BTN_DISABLED = '#DCB1E8';
/** No screen uses it. */
export const SHADOW = '#343D570D';
/** No screen uses it. */
export const SLASHED_PRICE = 'black';

export const colors = {
  base: '#5B215B',
  transparent: 'rgba(0,0,0,0)',
  /** A dark veil, not the colour above. */
  transparant: 'rgba(52, 52, 52, 0.6)',
  primary: PRIMARY,
  primary_light: '#A73AFD',
  danger: '#C83B00',
  warning: '#FBC90B',
  success: '#24D36B',
  black: BLACK,
  border: BORDER,
  bgColor: BG_DISABLED,
  white: WHITE,
  caret: '#aa85ff',
  links: '#40a4fb',
  background: BG_DEFAULT,
  button: PRIMARY,
  green: SUCCESS,
  treasureFlotingButton: '#2A0069',
  SkeletonBone: BG_DEFAULT,
  SkeletonHightlightColor: BORDER,
  walletBGColor: '#AC47C7',
  ListItemBG: BG_DEFAULT,
  TextSelected: '#172032',
  TextUnselected: '#6C7993',
  DeepPurple: '#200642',
  graphic: TERTIARY,
  tertiary: '#C4C9D2',

  gradiant: gradient('rgba(195, 9, 112, 1)', 'rgba(81, 3, 124, 1)'),
  gradiantTop: PRIMARY,
  gradiantBottom: 'rgba(81, 3, 124, 1)',
  gradiantTopProfile: 'rgba(169, 4, 181,0.7)',
  gradiantMiddleProfile: 'rgba(169, 4, 181,0.7)',
  gradiantBottomProfile: 'rgba(81, 3, 124, 0.7)',

  secondary: {extraLight: BORDER, light: '#757E90', button: BTN_SECONDARY, text: '#7B748F'},
  grey: {light: '#F2F3F5', dark: '#D6D6D6', medium: '#F0F0F0', placeholder: PlACEHOLDER},
  orange: {regular: '#FF7A00'},
  /** A filled heart, wherever it stands. */
  favourite: '#FF0000',
  red: {tag: '#FF4444', light: '#FFE2E2'},
  yellow: {tag: ALERT},
  text: {disable: DISABLED},
  productPopup: {selectionColor: PRIMARY, unselectedColor: BG_DEFAULT},
  challenge: {gradient: gradient('#2A0069', '#40009C'), dark: '#220153', main: '#40019C'},

  app: {
    /** Replaced by the start-up reply's own colours: read it while drawing, never keep it. */
    pro: {
      main: PRIMARY,
      dark: '#2A0069',
      light: '#F2BEFF',
      lighter: '#FDF7FF',
      gradient: gradient('#F2BEFF', '#fff'),
    },
    tamween: {main: '#6E0026', light: '#8A002F', dark: '#5E162F'},
    pearls: {
      text: '#000000',
      text_secondary: '#7B748F',
      text_tertiary: '#5C566D',
      icon_tertiary: '#A9A3B8',
      text_muted: '#5C566D',
      text_on_dark: WHITE,
      benefit_subtitle: '#7D6B88',
      border: '#B5A09C40',
      background: '#DAD1D3',
      surface: WHITE,
      surface_secondary: BG_DEFAULT_V2,
      surface_tertiary: '#E6E3EE',
      card: '#F6EBEA',
      card2: '#E9DCFA',
      highlighter: '#C69291',
      brand: '#A73AFD',
      icon_bg: 'rgba(144, 82, 189, 0.15)',
      backdrop: 'rgba(12, 9, 18, 0.55)',
      onboarding_card: '#0C0912',
      purple_glow: '#C166FF',
      onboarding_gradient: gradient('#CF80FF', '#20142B', '#0C0912'),
      title_gradient: gradient('#E7C5FC38', '#B57DE0', '#E7C5FC38'),
      dock_gradient: gradient('rgba(255,255,255,0)', WHITE),
    },
    /** Also the theme of the prime vertical. */
    prime: {
      text: {primary: '#ffffff', secondary: '#A9A3B8', loweredPrice: '#ffffff'},
      background: '#000',
      container: '#1A171F',
      card: '#2F2B38',
      transparent: '#0000',
      blur: 'rgba(255, 255, 255, 0.08)',
      blur_light: 'rgba(255, 255, 255, 0.05)',
    },
  },
};
