import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {
  type DerivedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {Picture} from '@/components/Picture';
import {Fonts} from '@/components/theme';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

function Back({style}: {style: StyleProp<ViewStyle>}) {
  const text = useText();
  const goBack = useGoBack();
  return (
    <CircleButtonV2
      iconName="keyboard-backspace"
      iconSize={15}
      iconColor={colors.black}
      accessibilityLabel={text('go_back')}
      onPress={goBack}
      style={[styles.back, style]}
    />
  );
}

export const OnTimeHeader = ({headerImage}: {headerImage?: string}) => (
  <View style={styles.header}>
    {headerImage ? <Picture source={headerImage} style={StyleSheet.absoluteFill} /> : null}
    <Back style={styles.overPicture} />
  </View>
);

type Props = {navHeaderOpacity: DerivedValue<number>; title: string};

/** The bar that slides in as the picture leaves. */
export function OnTimeHeaderCollapsed({navHeaderOpacity, title}: Props) {
  const {top} = useSafeAreaInsets();
  const [isShown, setShown] = useState(false);
  useAnimatedReaction(
    () => navHeaderOpacity.get() > 0,
    (isSeen, wasSeen) => isSeen !== wasSeen && scheduleOnRN(setShown, isSeen),
  );
  const arriving = useAnimatedStyle(() => ({
    opacity: navHeaderOpacity.get(),
    transform: [{translateY: (navHeaderOpacity.get() - 1) * 20}],
  }));
  const fading = useAnimatedStyle(() => ({opacity: navHeaderOpacity.get()}));
  // Unseen, it would take the taps, the Tab key and the screen reader from the button on the picture.
  if (!isShown) {
    return <FocusedStatusBar barStyle="light-content" />;
  }
  return (
    <Animated.View style={[styles.bar, {paddingTop: top + wp(8)}, arriving]}>
      <Back style={styles.raised} />
      <CustomText
        animated
        line={1}
        fontSize={wp(18)}
        lineHeight={wp(26)}
        color={colors.black}
        accessibilityRole="header"
        style={[styles.title, fading]}>
        {title}
      </CustomText>
      <View style={styles.spacer} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {height: wp(256), backgroundColor: colors.primary},
  back: {backgroundColor: colors.white, transform: [{rotateY: isRTL() ? '180deg' : '0deg'}]},
  overPicture: {position: 'absolute', top: wp(48), start: wp(16)},
  raised: {boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)'},
  bar: {
    position: 'absolute',
    zIndex: 1000,
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: hp(56),
    paddingHorizontal: 15,
    paddingBottom: 10,
    backgroundColor: colors.white,
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.1)',
  },
  title: {flexShrink: 1, fontFamily: Fonts.MEDIUM},
  spacer: {width: wp(44)},
});
