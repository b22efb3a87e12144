import {StyleSheet, Text} from 'react-native';

import {useColors} from '../../theme/useColors';
import type {ColorKey} from '../../tokens/colors';
import {type TypeEntry, typography} from '../../tokens/typography';
import {letterRoom} from '../base/FixedText';
import {textStyle} from '../base/sides';

const KINDS = {
  label: {type: typography.bodyM.medium, color: 'text/base'},
  caption: {type: typography.bodyS.regular, color: 'text/secondary'},
  value: {type: typography.bodyM.regular, color: 'text/secondary'},
} satisfies Record<string, {type: TypeEntry; color: ColorKey}>;

type Props = {kind: keyof typeof KINDS; text: string; arabic: boolean};

/** Unlike other texts of the package it grows with the system's text size. */
export function CellText({kind, text, arabic}: Props) {
  const colors = useColors();
  const {type, color} = KINDS[kind];
  return (
    <Text
      numberOfLines={1}
      style={[
        type[arabic ? 'ar' : 'en'],
        textStyle(arabic),
        {color: colors[color]},
        kind === 'value' && styles.value,
        letterRoom,
      ]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({value: {flexShrink: 1}});
