/*
 * Carries the theme and the language, each with its setter, down to a playground without passing
 * them as props.
 */
import {createContext, type ReactNode} from 'react';

import type {Scheme} from '../theme/scheme';

/** The theme and the language that every playground's first row switches. */
type Chrome = {
  theme: Scheme;
  setTheme: (theme: Scheme) => void;
  arabic: boolean;
  setArabic: (arabic: boolean) => void;
};

const nothing = () => {};

/**
 * Used outside `ShowcaseChrome`: light, not Arabic, with setters that do nothing.
 */
export const ChromeContext = createContext<Chrome>({
  theme: 'light',
  setTheme: nothing,
  arabic: false,
  setArabic: nothing,
});

export function ShowcaseChrome({value, children}: {value: Chrome; children: ReactNode}) {
  return <ChromeContext value={value}>{children}</ChromeContext>;
}
