import {type ColorKey, letterRoom, type typography} from '@brevant/design-system';
import {Platform, StyleSheet, type TextProps} from 'react-native';

import {CustomText} from './CustomText';
import {useDesignSystem} from './theme/useDesignSystem';

type Props = TextProps & {
  type: typeof typography.bodyS.bold;
  color?: ColorKey;
  isCentred?: boolean;
  'aria-level'?: 1 | 2;
};

/** A text with one of these of its own would keep only half of the room, and what follows it would move. */
const OWN_ROOM = /^(padding.*|margin|marginVertical|marginBottom)$/;

function roomFor({numberOfLines = 1, style}: TextProps) {
  const hasOwnRoom = Object.keys(StyleSheet.flatten(style) ?? {}).some(key => OWN_ROOM.test(key));
  // A browser would show the tops of the next line there.
  const isClamped = Platform.OS === 'web' && numberOfLines > 1;
  return hasOwnRoom || isClamped ? undefined : letterRoom;
}

/** A text in a type and a colour of the design system, for screens that are built from its pieces. */
export function TokenText({type, color = 'text/base', isCentred, style, ...others}: Props) {
  const {colors, locale} = useDesignSystem();
  return (
    <CustomText
      {...others}
      textAlign={isCentred ? 'center' : undefined}
      style={[type[locale], roomFor({...others, style}), {color: colors[color]}, style]}
    />
  );
}
