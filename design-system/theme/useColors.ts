import {useContext} from 'react';

import {type ColorTable, semanticColors} from '../tokens/colors';
import {ThemeContext} from './ThemeContext';

/** The colour table of the nearest provider; the light one without a provider. */
export function useColors(): ColorTable {
  const {isDark} = useContext(ThemeContext);
  return semanticColors[isDark ? 'dark' : 'light'];
}
