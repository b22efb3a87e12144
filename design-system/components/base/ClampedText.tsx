import type {TextProps} from 'react-native';

import {FixedText} from './FixedText';

type Props = Pick<TextProps, 'style'> & {lines: number; children: string};

/** Ends after some lines, without an ellipsis. */
export function ClampedText({lines, style, children}: Props) {
  return (
    <FixedText numberOfLines={lines} ellipsizeMode="clip" style={style}>
      {children}
    </FixedText>
  );
}
