import {Text, type TextProps} from 'react-native';

import type {ColorKey, ColorTable} from '../../tokens/colors';
import type {TypeEntry} from '../../tokens/typography';

type FrameTextProps = TextProps & {c: ColorTable; type: TypeEntry; color?: ColorKey};

/** A text of the showcase's own frame: always English, at one size whatever the device asks for. */
export function FrameText({c, type, color = 'text/base', style, ...rest}: FrameTextProps) {
  return <Text allowFontScaling={false} style={[type.en, {color: c[color]}, style]} {...rest} />;
}
