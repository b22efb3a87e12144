import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {BLACK, colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {hp} from '@/utils/sizing';

import {BAR_END, BAR_ROW, BAR_SIDE} from './barPlace';
import {SystemBar} from './SystemBar';
import {NavbarBack} from './TopNavbarV3';
import {usePageTitle} from './usePageTitle';

type Props = {
  isBackEnabled?: boolean;
  /** Instead of going back. */
  handleGoBack?: () => void;
  title?: string;
  description?: string;
  /** Shows a dot for each page. */
  pageCount?: boolean;
  /** Counted from 1. */
  currentPage?: number;
  totalPages?: number;
  /** Stands at the end of the row; as wide as the bar, it goes below. */
  PrefixElement?: ReactNode;
  enableShadow?: boolean;
  statusBarColor?: string;
  backgroundOpacity?: number;
  /** Leads to the favourite hotels. */
  fav_icon_needed?: boolean;
};

/** The rounded top bar of travel, tickets and shopping lists. */
export default function TopNavBarV2({
  isBackEnabled = false,
  handleGoBack,
  title,
  description,
  pageCount = false,
  currentPage = 1,
  totalPages = 0,
  PrefixElement,
  enableShadow = false,
  statusBarColor,
  backgroundOpacity = 1,
  fav_icon_needed = false,
}: Props) {
  usePageTitle(title);
  const text = useText();
  const go = useGo();
  return (
    <View
      style={[
        styles.bar,
        {backgroundColor: `rgba(255, 255, 255, ${backgroundOpacity})`},
        enableShadow && styles.shadow,
      ]}>
      <SystemBar color={statusBarColor} lift={LIFT} />
      <View style={styles.row}>
        <View style={styles.titles}>
          {title ? (
            <CustomText
              type="P1_BOLD"
              line={1}
              textAlign="center"
              color={BLACK}
              accessibilityRole="header"
              aria-level={1}>
              {title}
            </CustomText>
          ) : null}
          {description ? (
            <CustomText
              type="P3_MEDIUM"
              line={1}
              textAlign="center"
              color={colors.secondary.text}
              style={styles.description}>
              {description}
            </CustomText>
          ) : null}
          {pageCount && (
            <View style={styles.dots}>
              {Array.from({length: totalPages}, (_, index) => (
                <View
                  key={index}
                  style={[styles.dot, index + 1 === currentPage && styles.currentDot]}
                />
              ))}
            </View>
          )}
        </View>
        <View style={styles.start}>
          {isBackEnabled && <NavbarBack isPrime={false} onPress={handleGoBack} />}
        </View>
        {PrefixElement}
        {fav_icon_needed && (
          <CircleButtonV2
            iconName="heart-line"
            accessibilityLabel={text('favourites', 'Favourites')}
            onPress={() => {
              haptic('impactLight');
              go('BottomHotel', 'Favourites');
            }}
          />
        )}
      </View>
    </View>
  );
}

const ROW = hp(56);
const LIFT = (ROW - BAR_ROW) / 2;

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    paddingBottom: BAR_END - LIFT,
    borderBottomStartRadius: 32,
    borderBottomEndRadius: 32,
  },
  shadow: {boxShadow: '0 4px 4px rgba(128, 128, 128, 0.15)'},
  row: {
    flexShrink: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: BAR_SIDE,
  },
  start: {justifyContent: 'center', height: ROW},
  titles: {
    position: 'absolute',
    start: '20%',
    end: '20%',
    top: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: ROW,
  },
  description: {marginTop: 2},
  dots: {flexDirection: 'row', marginTop: 4},
  dot: {
    width: 7,
    height: 7,
    marginHorizontal: 5,
    borderRadius: 7,
    backgroundColor: colors.secondary.extraLight,
  },
  currentDot: {backgroundColor: colors.primary},
});
