import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';

import {Icon} from '@/components/Icon';
import {BG_ERROR, colors} from '@/constants/palette';

/** A row that shows a bin when it is pulled to either side. Screen readers use the row's own controls. */
export function SwipeToRemove({onRemove, children}: {onRemove: () => void; children: ReactNode}) {
  // A browser takes the end of a drag for a click on what was dragged.
  const [isPulled, setPulled] = useState(false);
  const bin = () => (
    <Pressable aria-hidden tabIndex={-1} onPress={onRemove} style={styles.bin}>
      <Icon name="delete-bin" size={20} color={colors.danger} />
    </Pressable>
  );
  return (
    <Swipeable
      onSwipeableOpenStartDrag={() => setPulled(true)}
      onSwipeableClose={() => setPulled(false)}
      overshootLeft={false}
      overshootRight={false}
      renderLeftActions={bin}
      renderRightActions={bin}>
      <View style={isPulled && styles.pulled}>{children}</View>
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  pulled: {pointerEvents: 'none'},
  bin: {alignItems: 'center', justifyContent: 'center', width: 50, backgroundColor: BG_ERROR},
});
