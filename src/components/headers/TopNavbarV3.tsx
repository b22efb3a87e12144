import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {_styles, useVerticalTheme, type VerticalTheme} from '@/components/theme';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {BACK_ARROW} from './BackArrowButton';
import {BAR_CURVE, BAR_END, BAR_ROW, BAR_SIDE, useBarTop} from './barPlace';
import {FocusedStatusBar} from './FocusedStatusBar';
import {usePageTitle} from './usePageTitle';

type Props = {
  /** "go_back" is the back button. */
  left?: ReactNode;
  right?: ReactNode;
  title?: string;
  subtitle?: string;
  disableShadow?: boolean;
  disableCurve?: boolean;
  /** The screen keeps clear of the system's bar itself. */
  disableInset?: boolean;
};

/** The top bar of newer screens; dark inside the prime vertical. */
export function TopNavbarV3({
  left,
  right,
  title,
  subtitle,
  disableShadow = false,
  disableCurve = false,
  disableInset = false,
}: Props) {
  usePageTitle(title);
  const {styles, theme, isPrime} = useVerticalTheme(buildStyles);
  const top = useBarTop();
  return (
    <View
      style={[
        styles.bar,
        {paddingTop: disableInset ? hp(12) : top},
        !disableCurve && styles.curve,
        !disableShadow && _styles.shadow_bottom,
      ]}>
      <FocusedStatusBar
        backgroundColor={colors.white}
        barStyle={isPrime ? 'light-content' : 'dark-content'}
      />
      <View style={styles.side}>
        {left === 'go_back' ? <NavbarBack /> : typeof left !== 'string' && left}
      </View>
      <View style={styles.middle}>
        {title ? (
          <CustomText
            type="P1_SB"
            line={1}
            textAlign="center"
            color={theme.text.primary}
            accessibilityRole="header"
            aria-level={1}>
            {title}
          </CustomText>
        ) : null}
        {subtitle ? (
          <CustomText type="P3" textAlign="center" color={theme.text.secondary}>
            {subtitle}
          </CustomText>
        ) : null}
      </View>
      <View style={[styles.side, styles.end]}>{right}</View>
    </View>
  );
}

type BackProps = {
  /** Instead of going back. */
  onPress?: () => void;
  /** The look of the prime vertical, where the page differs from it. */
  isPrime?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The arrow of every page's bar. */
export function NavbarBack({onPress, isPrime: isOwn, style}: BackProps) {
  const text = useText();
  const vertical = useVerticalTheme();
  const isPrime = isOwn ?? vertical.isPrime;
  const goBack = useGoBack();
  return (
    <CircleButtonV2
      variant={isPrime ? 'prime' : 'secondary'}
      blur={isPrime}
      iconName={BACK_ARROW}
      accessibilityLabel={text('go_back')}
      onPress={() => {
        haptic('impactLight');
        (onPress ?? goBack)();
      }}
      style={style}
    />
  );
}

const buildStyles = (theme: VerticalTheme) =>
  StyleSheet.create({
    bar: {
      zIndex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingBottom: BAR_END,
      paddingHorizontal: BAR_SIDE,
      backgroundColor: theme.container,
    },
    curve: {borderBottomStartRadius: BAR_CURVE, borderBottomEndRadius: BAR_CURVE},
    side: {
      minWidth: BAR_ROW,
      minHeight: BAR_ROW,
      justifyContent: 'center',
      alignItems: 'flex-start',
    },
    end: {alignItems: 'flex-end'},
    middle: {flex: 1, paddingHorizontal: wp(8)},
  });
