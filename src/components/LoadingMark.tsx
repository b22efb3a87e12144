import {Movaro, Spinner} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {useText} from '@/hooks/useText';

/** The brand's mark in a turning arc, with some air around it. */
export function LoadingMark({size, color}: {size: number; color: string}) {
  const text = useText();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text('loading', 'Loading')}
      style={[styles.room, {width: size, height: size}]}>
      <Spinner size={size * 0.7} color={color} />
      <View style={styles.mark}>
        <Movaro logoOnly size={size * 0.32} color={color} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: {alignItems: 'center', justifyContent: 'center'},
  mark: {position: 'absolute'},
});
