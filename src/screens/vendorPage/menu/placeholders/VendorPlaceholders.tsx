import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useText} from '@/hooks/useText';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

import {Appbar, CategoryCardSkeleton, ProductsListSection, SkeletonBox} from './blocks';

export {ProductOne, ProductTwo} from './blocks';

type Switches = {
  hide_page_header?: boolean;
  hide_hero?: boolean;
  hidePromoBanner?: boolean;
  hideTab?: boolean;
};

/** `isLowered` leaves room for the page's own banner. */
function Page({isLowered, children}: {isLowered?: boolean; children: ReactNode}) {
  const text = useText();
  return (
    <View
      accessibilityRole="progressbar"
      aria-label={text('menu_loading', 'Loading the menu')}
      style={[styles.page, isLowered && styles.lowered]}>
      {children}
    </View>
  );
}

const Hero = ({height}: {height: number}) => (
  <SkeletonBox
    width={SCREEN_WIDTH - wp(32)}
    height={hp(height)}
    borderRadius={wp(16)}
    style={styles.hero}
  />
);

/** A menu in one column while it loads. */
export const FlowTypeOne = ({hide_page_header, hide_hero, hidePromoBanner, hideTab}: Switches) => (
  <Page isLowered={hide_hero && !hide_page_header}>
    {!hide_page_header && !hide_hero && <Hero height={180} />}
    {!hide_page_header && <CategoryCardSkeleton hidePromoBanner={hidePromoBanner} />}
    <ProductsListSection hideTab={hideTab} />
  </Page>
);

/** A menu of tiles while it loads. */
export function FlowTypeTwo(props: Switches & {cols?: number; hide_banner?: boolean}) {
  const {cols = 2, hide_page_header, hide_hero, hide_banner, hidePromoBanner = true} = props;
  return (
    <Page isLowered={hide_banner && !hide_page_header}>
      {!hide_page_header && (hide_hero ? <Appbar /> : !hide_banner && <Hero height={182} />)}
      {!hide_page_header && !hide_hero && (
        <CategoryCardSkeleton hidePromoBanner={hidePromoBanner} />
      )}
      <ProductsListSection cols={cols} hideTab={props.hideTab} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: {gap: hp(8)},
  lowered: {
    marginTop: hp(94),
    borderTopStartRadius: wp(32),
    borderTopEndRadius: wp(32),
    overflow: 'hidden',
  },
  hero: {alignSelf: 'center'},
});
