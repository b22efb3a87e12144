/*
 * Sets the scheme for its children; the nearest provider wins.
 */
import type {ReactNode} from 'react';

import {ThemeContext} from './ThemeContext';

export function ThemeProvider({isDark, children}: {isDark: boolean; children?: ReactNode}) {
  return <ThemeContext value={{isDark}}>{children}</ThemeContext>;
}
