import type {StyleProp, TextStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {typography} from '../../tokens/typography';
import {FixedText} from './FixedText';
import {textStyle} from './sides';

type Props = {
  message: string;
  isError: boolean;
  arabic: boolean;
  /** For a field that already announces the message itself. */
  isHidden?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** The caption or the error under a field. */
export function MessageLine({message, isError, arabic, isHidden, style, testID}: Props) {
  const colors = useColors();
  const type = isError ? typography.caption.medium : typography.caption.regular;
  return (
    <FixedText
      aria-hidden={isHidden}
      testID={testID}
      style={[
        type[arabic ? 'ar' : 'en'],
        {color: colors[isError ? 'text/error' : 'text/secondary']},
        textStyle(arabic),
        style,
      ]}>
      {message}
    </FixedText>
  );
}
