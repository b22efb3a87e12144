/*
 * Picks the table of semantic colours for a scheme.
 */
import type {Scheme} from '../theme/scheme';
import {semanticColors} from '../tokens/colors';

export function colorMap(theme: Scheme) {
  return semanticColors[theme];
}
