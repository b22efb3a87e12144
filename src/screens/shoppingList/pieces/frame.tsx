// What the pages and sheets of the lists are framed with.
import {semanticSpacing, typography} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';

import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';

const {layout} = semanticSpacing;

/** The free space between the screen's lower edge and what stands above it. */
export const useBottomRoom = () => Math.max(useSafeAreaInsets().bottom, layout.s);

/** Lies over its parent, with the main button at the lower edge and the `cart` button above that. */
export function Dock({cart, children}: {cart?: ReactNode; children?: ReactNode}) {
  const {colors} = useDesignSystem();
  const insets = useSafeAreaInsets();
  const paddingBottom = useBottomRoom();
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <View pointerEvents="box-none" style={styles.fill}>
        <SafeAreaInsetsContext value={children ? {...insets, bottom: 0} : insets}>
          {cart}
        </SafeAreaInsetsContext>
      </View>
      {children ? (
        <View style={[styles.dock, {paddingBottom, backgroundColor: colors['surface/base']}]}>
          {children}
        </View>
      ) : null}
    </View>
  );
}

/** In place of a list without entries. */
export const EmptyLine = ({children}: {children: string}) => (
  <TokenText type={typography.bodyM.regular} color="text/secondary" isCentred style={styles.empty}>
    {children}
  </TokenText>
);

const styles = StyleSheet.create({
  fill: {flex: 1},
  dock: {paddingHorizontal: layout.s, paddingTop: layout.s},
  empty: {padding: layout.m, marginTop: layout.xl},
});
