import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Photo} from '../components/base/Photo';
import {semanticCornerRadius} from '../tokens/radius';
import {burger} from './samples';

type PhotoCardProps = {style?: StyleProp<ViewStyle>; children: ReactNode};

/** The ground for components that are made to stand on a photograph. */
export function PhotoCard({style, children}: PhotoCardProps) {
  return (
    <View style={[styles.card, style]}>
      <Photo source={burger} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: semanticCornerRadius.container.l,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
