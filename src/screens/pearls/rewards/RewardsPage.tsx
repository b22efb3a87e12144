import {NavBarDefault, TopNavigation} from '@brevant/design-system';
import type {ComponentProps, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {useDesignSystem} from '@/components/theme';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';

type Props = ComponentProps<typeof NavBarDefault> & {children: ReactNode};

/** The frame of the store, the redeemed items and a voucher. */
export function RewardsPage({children, ...bar}: Props) {
  const text = useText();
  const goBack = useGoBack();
  const {colors, isArabic} = useDesignSystem();
  usePageTitle(bar.title);
  return (
    <View style={[styles.page, {backgroundColor: colors['surface/base']}]}>
      <FocusedStatusBar barStyle="dark-content" />
      <TopNavigation context="page" arabic={isArabic}>
        <NavBarDefault backAccessibilityLabel={text('back', 'Back')} onBack={goBack} {...bar} />
      </TopNavigation>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
