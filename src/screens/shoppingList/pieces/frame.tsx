// What the pages and sheets of the lists are framed with.
import {NavBarDefault, semanticSpacing, TopNavigation, typography} from '@brevant/design-system';
import type {ComponentProps, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';

import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {isRTL} from '@/device/direction';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';

const {layout} = semanticSpacing;

export function Page({children}: {children: ReactNode}) {
  const {colors} = useDesignSystem();
  return <View style={[styles.fill, {backgroundColor: colors['surface/base']}]}>{children}</View>;
}

type BarProps = ComponentProps<typeof NavBarDefault> & {context?: 'page' | 'sheet'};

/** Its back button leaves the page, unless `onBack` says otherwise. */
export function Bar({context = 'page', ...bar}: BarProps) {
  const text = useText();
  const goBack = useGoBack();
  return (
    <TopNavigation context={context} arabic={isRTL()}>
      <NavBarDefault onBack={goBack} backAccessibilityLabel={text('back', 'Back')} {...bar} />
    </TopNavigation>
  );
}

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
