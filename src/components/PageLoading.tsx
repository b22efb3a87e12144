import {Spinner} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {colors} from '@/constants/palette';

import {TopNavbarV3} from './headers/TopNavbarV3';
import {useHasWayBack} from './PageNotice';
import {useVerticalTheme} from './theme/useVerticalTheme';

/**
 * Shown until a page's code is there, with the bar and the way back in their place. Most pages are
 * quicker than the spinner, which then never flashes.
 */
export function PageLoading() {
  const hasWayBack = useHasWayBack();
  const {theme, isPrime} = useVerticalTheme();
  return (
    <View style={[styles.page, {backgroundColor: theme.background}]}>
      {hasWayBack && <TopNavbarV3 disableShadow left="go_back" />}
      <Animated.View entering={FadeIn.delay(400)} style={styles.middle}>
        <Spinner size={28} color={isPrime ? theme.text.primary : colors.primary} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
