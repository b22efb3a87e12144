import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useContext, useLayoutEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {useFoot} from '@/components/foot';
import {Gradient} from '@/components/Gradient';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {guardBetween} from '@/utils/secondPress';
import {hp} from '@/utils/sizing';

const FADE = hp(48);

/**
 * Lets a page end above the cart button. What lay under it could not be read, and was pressed by
 * mistake. It fills its parent, behind all that comes after it.
 */
export function PageEnd() {
  const {theme, isPrime} = useVerticalTheme();
  const ground = isPrime ? theme.background : theme.container;
  const noteHeight = useFoot();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  const filling = useRef<View>(null);
  // The button comes up with the first thing that is added, maybe under a finger that wants two of it.
  useLayoutEffect(() => {
    filling.current?.measureInWindow((_x, top, _width, height) =>
      guardBetween(top, top + height - tabBar),
    );
  }, [tabBar]);
  return (
    <View style={styles.ground}>
      <Gradient colors={[theme.transparent, ground]} style={styles.fade} />
      <View
        ref={filling}
        onLayout={noteHeight}
        style={[styles.filling, {backgroundColor: ground}]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {...StyleSheet.absoluteFill, top: -FADE, pointerEvents: 'box-none'},
  // What can still be read can still be pressed.
  fade: {height: FADE, pointerEvents: 'none'},
  filling: {flex: 1},
});
