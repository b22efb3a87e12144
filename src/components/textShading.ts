import type {ComponentProps} from 'react';
import type {SharedValue} from 'react-native-reanimated';

import type {Gradient} from '@/components/Gradient';
import type {TextLook} from '@/components/theme/textStyle';
import {isRTL} from '@/device/direction';

export type ShadedTextProps = TextLook & {
  children: string;
  /** From left to right, across the whole width of the text's box. */
  colors: ComponentProps<typeof Gradient>['colors'] & readonly string[];
  locations: readonly [number, number, ...number[]];
  /** As it goes from 0 to 1, a band of light crosses the letters. */
  shine?: SharedValue<number>;
};

const [CLEAR, LIGHT] = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.45)'];

/** The band of light. Its width and its way are shares of the text's box. */
export const BAND = {
  colors: [CLEAR, LIGHT, LIGHT, CLEAR],
  locations: [0, 0.25, 0.52, 1],
  width: 0.2,
  way: [-0.2, 1],
} as const;

/** Arabic letters reach beyond their line, and only what lies inside the text's box is coloured. */
export const OVERHANG = 8;

/** The band goes the way the customer reads. */
export const DIRECTION = isRTL() ? -1 : 1;
