/*
 * Carries whether the dark scheme applies; light without a provider.
 */
import {createContext} from 'react';

type Theme = {isDark: boolean};

export const ThemeContext = createContext<Theme>({isDark: false});
