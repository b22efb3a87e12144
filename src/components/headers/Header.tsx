import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {BAR_END, BAR_ROW, BAR_SIDE, useBarTop} from './barPlace';
import {FocusedStatusBar} from './FocusedStatusBar';
import {NavbarBack} from './TopNavbarV3';
import {usePageTitle} from './usePageTitle';

type Props = {
  titleName: string;
  /** The pictures have scrolled away: the bar gets a ground and the title. */
  isSolid: boolean;
  /** Round buttons at the end. */
  children?: ReactNode;
};

/** The bar over a page that begins with pictures. Other pages have the usual one. */
export function Header({titleName, isSolid, children}: Props) {
  const top = useBarTop();
  usePageTitle(titleName);
  return (
    <View
      pointerEvents="box-none"
      style={[styles.bar, {paddingTop: top}, isSolid && [styles.solid, shadows.card]]}>
      <FocusedStatusBar barStyle={isSolid ? 'dark-content' : 'light-content'} />
      <NavbarBack isPrime={false} />
      <CustomText type="P1_SB" line={1} textAlign="center" style={styles.title}>
        {isSolid ? titleName : ''}
      </CustomText>
      {children ?? <View style={styles.room} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingBottom: BAR_END,
    paddingHorizontal: BAR_SIDE,
  },
  solid: {
    borderBottomStartRadius: wp(32),
    borderBottomEndRadius: wp(32),
    backgroundColor: colors.white,
  },
  title: {flex: 1},
  room: {width: BAR_ROW},
});
