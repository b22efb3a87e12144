/*
 * Lays out one labelled row of a playground, with the label above its control and a hairline
 * below. Its style sheet is shared, so that other parts of the showcase can borrow the same label
 * and line.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {ColorTable} from '../../tokens/colors';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FrameText} from './FrameText';

type StackRowProps = {
  label: string;
  c: ColorTable;
  /** The last row of a screen has no line below it. */
  last?: boolean;
  children: ReactNode;
};

export function StackRow({label, c, last = false, children}: StackRowProps) {
  return (
    <View style={[row.stack, !last && {...row.line, borderBottomColor: c['border/subtle']}]}>
      <FrameText c={c} type={typography.bodyS.bold} color="text/secondary" style={row.label}>
        {label}
      </FrameText>
      {children}
    </View>
  );
}

/**
 * `line` sets only the width. Whoever uses it adds the colour from `c`, because this sheet is
 * created once and the scheme can change later.
 */
export const row = StyleSheet.create({
  stack: {paddingVertical: semanticSpacing.component.s, gap: semanticSpacing.component.xs},
  /** Two controls side by side. */
  pair: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component.s},
  label: {textTransform: 'uppercase', letterSpacing: 0.5},
  line: {borderBottomWidth: StyleSheet.hairlineWidth},
});
