import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';

import {Icon} from '@/components/Icon';
import {BG_ERROR, colors} from '@/constants/palette';

type Props = {
  onRemove: () => void;
  /** A pulled row must take no press: a browser makes a click of the end of a drag. */
  children: (isPulled: boolean) => ReactNode;
};

/** A row that shows a bin when it is pulled to either side. Screen readers use the row's own controls. */
export function SwipeToRemove({onRemove, children}: Props) {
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
      {children(isPulled)}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  bin: {alignItems: 'center', justifyContent: 'center', width: 50, backgroundColor: BG_ERROR},
});
