import {StyleSheet, type TextProps} from 'react-native';

import {FixedText, letterRoom} from './FixedText';

type Props = Pick<TextProps, 'style'> & {lines: number; children: string};

/**
 * A browser ends a limited text in an ellipsis, and one that is cut by its height would show the
 * tops of its next line. So the text breaks into columns, of which only the first is in sight.
 */
export function ClampedText({lines, style, children}: Props) {
  const {lineHeight = 0} = StyleSheet.flatten(style);
  const maxHeight = lines * lineHeight + letterRoom.paddingBottom;
  return <FixedText style={[style, firstColumn, {maxHeight}]}>{children}</FixedText>;
}

const firstColumn = {columnCount: 1, columnFill: 'auto', columnGap: 0, overflow: 'hidden'} as const;
