import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {shadows} from '@/components/theme/shadows';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';

/** Holds buttons of the bar: raised over the picture, flat once the bar has its own ground. */
export function AnimatedIconButton({
  children,
  hasAnimated,
}: {
  children: ReactNode;
  hasAnimated: boolean;
}) {
  const {theme, isPrime} = useVerticalTheme();
  const backgroundColor = hasAnimated || isPrime ? theme.card : theme.container;
  return (
    <View style={[styles.holder, {backgroundColor}, !hasAnimated && styles.raised]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  holder: {flexDirection: 'row', borderRadius: 999},
  raised: {...shadows.floating},
});
