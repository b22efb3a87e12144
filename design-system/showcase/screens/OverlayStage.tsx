import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {PhotoCard} from '../PhotoCard';

type OverlayStageProps = {overlay: boolean; children: ReactNode};

/** Puts buttons of the type "overlay" on a photograph, and leaves all others where they are. */
export function OverlayStage({overlay, children}: OverlayStageProps) {
  return overlay ? <PhotoCard style={styles.card}>{children}</PhotoCard> : children;
}

const styles = StyleSheet.create({
  card: {
    minHeight: 160,
    paddingVertical: semanticSpacing.layout.l,
    paddingHorizontal: semanticSpacing.layout.s,
  },
});
