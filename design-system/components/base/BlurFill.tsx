import {StyleSheet, View} from 'react-native';

import {Backdrop} from './Backdrop';

type Props = {
  type: 'light' | 'dark';
  /** The translucent colour over the blur. */
  tint: string;
  /** Stands in for the blur when the system asks for less transparency; the tint when absent. */
  plainColor?: string;
  radius: number;
};

/** A frosted ground. Place it first in its control, which need not clip. */
export function BlurFill({type, tint, plainColor = tint, radius}: Props) {
  const shape = [StyleSheet.absoluteFill, styles.layer, {borderRadius: radius}];
  return (
    <>
      <Backdrop type={type} plainColor={plainColor} style={shape} />
      <View style={[shape, {backgroundColor: tint}]} />
    </>
  );
}

const styles = StyleSheet.create({layer: {overflow: 'hidden', pointerEvents: 'none'}});
