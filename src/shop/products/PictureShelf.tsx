import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {BG_DEFAULT, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

const CARD_PADDING = wp(6);
export const SHELF_TILE = wp(96);
export const SHELF_CARD = SHELF_TILE + 2 * CARD_PADDING;

type Props = {
  picture: string;
  /** For screen readers: the picture usually says it. */
  title?: string;
  /** Written on the picture. */
  heading?: ReactNode;
  onPress: () => void;
  /** The rail. */
  children: ReactNode;
};

/** A picture with a rail over its lower part. It grows where tall tiles would cover its top. */
export function PictureShelf({picture, title = '', heading, onPress, children}: Props) {
  const text = useText();
  return (
    <View style={styles.shelf}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${title} ${text('SEE_ALL', 'See All')}`.trim()}
        onPress={onPress}
        // VoiceOver would touch the middle instead, and there a tile of the rail.
        onAccessibilityTap={onPress}
        style={StyleSheet.absoluteFill}>
        <Picture source={picture} contentPosition="top" style={StyleSheet.absoluteFill} />
        {heading}
      </Pressable>
      {children}
    </View>
  );
}

/** Keeps a tile's words readable on any picture. */
export const ShelfCard = ({children}: {children: ReactNode}) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  shelf: {
    justifyContent: 'flex-end',
    minHeight: wp(291),
    marginBottom: 4,
    paddingTop: wp(88),
    paddingBottom: wp(16),
    overflow: 'hidden',
    borderRadius: 24,
    backgroundColor: BG_DEFAULT,
  },
  card: {padding: CARD_PADDING, borderRadius: 20, backgroundColor: WHITE},
});
