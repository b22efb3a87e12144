/*
 * Holds what the option controls have in common: the shape of an option, the props of a single
 * choice and two styles.
 */
import {StyleSheet} from 'react-native';

import type {ColorTable} from '../../tokens/colors';
import {semanticSpacing} from '../../tokens/spacing';

export type Option<Value extends string> = {label: string; value: Value};

/**
 * One `Value` runs through all the props, so `onChange` takes the same type that the options hold.
 */
export type ChoiceProps<Value extends string> = {
  options: readonly Option<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  c: ColorTable;
};

export const optionStyles = StyleSheet.create({
  wrap: {flexDirection: 'row', flexWrap: 'wrap', gap: semanticSpacing.component.xs},
  pressed: {opacity: 0.6},
});
