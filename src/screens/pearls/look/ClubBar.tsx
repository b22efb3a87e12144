import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {BAR_ROW, useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {isRTL} from '@/device/direction';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {PearlsIcons} from './PearlsIcons';
import {pearlsTheme} from './pearlsTheme';

/** The bar of the history and of the levels. */
export function ClubBar({title}: {title: string}) {
  const text = useText();
  const goBack = useGoBack();
  const marginTop = useBarTop() - (SIDE - BAR_ROW) / 2;
  usePageTitle(title);
  return (
    <View style={[styles.bar, {marginTop}]}>
      <FocusedStatusBar barStyle="dark-content" backgroundColor="transparent" />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={text('back', 'Back')}
        testID="previous_page"
        hitSlop={6}
        onPress={goBack}
        style={styles.back}>
        <PearlsIcons.ArrowBack width={wp(20)} height={wp(20)} />
      </TouchableOpacity>
      <CustomText
        type="P1_BOLD"
        line={1}
        textAlign="center"
        color={pearlsTheme.text}
        accessibilityRole="header"
        aria-level={1}
        style={styles.title}>
        {title}
      </CustomText>
    </View>
  );
}

const SIDE = wp(44);

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', height: SIDE, paddingHorizontal: wp(16)},
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    backgroundColor: pearlsTheme.surface_secondary,
    transform: [{scaleX: isRTL() ? -1 : 1}],
  },
  title: {flex: 1, marginEnd: SIDE},
});
