import type {ReactNode} from 'react';
import {Pressable, type StyleProp, View, type ViewStyle} from 'react-native';

import type {CardPress} from './useCardPress';

type Props = {press?: CardPress; style?: StyleProp<ViewStyle>; children: ReactNode};

/** The texts of a card, which open it like its cover does. */
export function TextBlock({press, style, children}: Props) {
  return press ? (
    <Pressable {...press} style={style}>
      {children}
    </Pressable>
  ) : (
    <View style={style}>{children}</View>
  );
}
