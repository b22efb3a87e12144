import {createContext, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import {semanticCornerRadius} from '../../tokens/radius';

/** Where the sheet stands that pushes the content back: -1 closed, 0 open. */
export const SheetScaleContext = createContext<SharedValue<number> | undefined>(undefined);

/** Its content steps back, smaller and rounded, while a linked sheet is open above it. */
export function SheetScaleProvider({children}: {children: ReactNode}) {
  const sheetIndex = useSharedValue(-1);
  const steppedBack = useAnimatedStyle(() => {
    const between = (closed: number, open: number) =>
      interpolate(sheetIndex.get(), [-1, 0], [closed, open], Extrapolation.CLAMP);
    return {
      borderRadius: between(0, semanticCornerRadius.container.xl),
      transform: [{scale: between(1, 0.92)}],
    };
  });

  return (
    <SheetScaleContext value={sheetIndex}>
      <View style={styles.ground}>
        <Animated.View style={[styles.content, steppedBack]}>{children}</Animated.View>
      </View>
    </SheetScaleContext>
  );
}

const styles = StyleSheet.create({
  ground: {flex: 1, backgroundColor: '#000'},
  content: {flex: 1, overflow: 'hidden'},
});
