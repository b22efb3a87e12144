import type {ColorKey, typography} from '@brevant/design-system';
import type {TextProps} from 'react-native';

import {CustomText} from './CustomText';
import {useDesignSystem} from './theme/useDesignSystem';

type Props = TextProps & {
  type: typeof typography.bodyS.bold;
  color?: ColorKey;
  isCentred?: boolean;
  'aria-level'?: 1 | 2;
};

/** A text in a type and a colour of the design system, for screens that are built from its pieces. */
export function TokenText({type, color = 'text/base', isCentred, style, ...others}: Props) {
  const {colors, locale} = useDesignSystem();
  return (
    <CustomText
      {...others}
      textAlign={isCentred ? 'center' : undefined}
      style={[type[locale], {color: colors[color]}, style]}
    />
  );
}
