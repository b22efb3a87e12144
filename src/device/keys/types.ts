import type {NativeSyntheticEvent, TextInputKeyPressEventData, ViewProps} from 'react-native';

export type KeyPress = NativeSyntheticEvent<TextInputKeyPressEventData>;

type Scale = {
  /** Whether it grows to the left, as scales do in Arabic. */
  isMirrored?: boolean;
  /** Rows below each other: Down leads to the next one, and not to a smaller value. */
  isList?: boolean;
};

/**
 * `step` is told how many values to go on, or back if below 0. Home and End give an infinite number, so it
 * has to keep to the scale.
 */
export type ArrowSteps = (step: (by: number) => void, scale?: Scale) => ViewProps;
