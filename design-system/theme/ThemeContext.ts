import {createContext} from 'react';

export type Theme = {isDark: boolean};

export const ThemeContext = createContext<Theme>({isDark: false});
