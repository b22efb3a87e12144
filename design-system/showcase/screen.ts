import type {ComponentType} from 'react';

import type {ColorTable} from '../tokens/colors';

export type ScreenProps = {
  /** The colours of the scheme in effect. */
  c: ColorTable;
  arabic: boolean;
};

export type Screen = ComponentType<ScreenProps> & {title: string};
