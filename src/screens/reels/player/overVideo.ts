import {semanticColors} from '@brevant/design-system';

/** What lies over a video keeps its colours in every theme. */
export const LIGHT = semanticColors.light;
export const INK = LIGHT['text/base-inverse-constant'];
