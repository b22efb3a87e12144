import {Movaro, Spinner} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {useText} from '@/hooks/useText';

/** The brand's mark in a turning arc. */
export function LoadingMark({size, color}: {size: number; color: string}) {
  const text = useText();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text('loading', 'Loading')}
      style={{width: size, height: size}}>
      <Spinner size={size} color={color} />
      <View style={styles.mark}>
        <Movaro logoOnly size={size * 0.45} color={color} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
});
