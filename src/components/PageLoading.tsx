import {Spinner} from '@brevant/design-system';
import {StyleSheet} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {colors} from '@/constants/palette';

/** Shown until a page is there. Most pages are quicker than the spinner, which then never flashes. */
export function PageLoading() {
  return (
    <Animated.View style={styles.page}>
      <Animated.View entering={FadeIn.delay(400)}>
        <Spinner size={28} color={colors.primary} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.background,
  },
});
