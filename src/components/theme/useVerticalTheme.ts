import {createContext, use} from 'react';

import {PlatformType} from '@/constants/enumerations';
import {colors} from '@/constants/palette';
import {useExperiment} from '@/hooks/useExperiment';
import {useAppSelector} from '@/store/hooks';

export type VerticalTheme = typeof colors.app.prime;
type StyleBuilder<Styles> = (theme: VerticalTheme) => Styles;

export const VERTICAL_THEMES: Readonly<Record<'default' | 'prime', VerticalTheme>> = Object.freeze({
  default: {
    text: {
      primary: colors.TextSelected,
      secondary: colors.TextUnselected,
      loweredPrice: colors.primary,
    },
    background: colors.background,
    container: colors.white,
    card: colors.background,
    transparent: '#fff0',
    blur: 'rgba(0, 0, 0, 0.08)',
    blur_light: 'rgba(0, 0, 0, 0.05)',
  },
  prime: colors.app.prime,
});

// Every component of a kind shares one sheet for each theme.
const sheets = new WeakMap<StyleBuilder<unknown>, Map<VerticalTheme, unknown>>();

function stylesOf<Styles>(build: StyleBuilder<Styles>, theme: VerticalTheme): Styles {
  const built = sheets.get(build) ?? new Map<VerticalTheme, unknown>();
  sheets.set(build, built);
  if (!built.has(theme)) {
    built.set(theme, build(theme));
  }
  return built.get(theme) as Styles;
}

/** True below a page that looks the same wherever it was opened from. */
export const HasUsualLook = createContext(false);

/**
 * The dark look of the prime vertical, or the usual one. Pass a builder that is defined once, outside
 * the component. `useDefaultTheme` true keeps the usual look everywhere; false asks for the dark one
 * outside the prime vertical too.
 */
export function useVerticalTheme(
  build?: undefined,
  useDefaultTheme?: boolean,
): {theme: VerticalTheme; isPrime: boolean};
export function useVerticalTheme<Styles>(
  build: StyleBuilder<Styles>,
  useDefaultTheme?: boolean,
): {theme: VerticalTheme; isPrime: boolean; styles: Styles};
export function useVerticalTheme<Styles>(build?: StyleBuilder<Styles>, useDefaultTheme?: boolean) {
  // Links and notices bring the id as text.
  const isPrimeVertical = useAppSelector(
    state => Number(state.platform.platform_id) === PlatformType.PRIME,
  );
  const hasUsualLook = use(HasUsualLook);
  const {isOn} = useExperiment('prime');
  const isPrime = isOn && ((isPrimeVertical && !hasUsualLook) || useDefaultTheme === false);
  const theme = VERTICAL_THEMES[isPrime && useDefaultTheme !== true ? 'prime' : 'default'];
  return {theme, isPrime, styles: build && stylesOf(build, theme)};
}
