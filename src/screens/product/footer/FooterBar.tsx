import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {useFoot} from '@/components/foot';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {wp} from '@/utils/sizing';

/** The fixed bar below the page: a row, and above it a `note` when something has gone wrong. */
export function FooterBar({children, note}: {children?: ReactNode; note?: string}) {
  const {theme} = useVerticalTheme();
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, wp(16));
  return (
    <View
      onLayout={useFoot()}
      style={[
        styles.bar,
        {paddingBottom, backgroundColor: theme.container, borderColor: theme.card},
      ]}>
      {note ? (
        <CustomText
          accessibilityRole="alert"
          type="P2_MEDIUM"
          textAlign="center"
          color={theme.text.secondary}>
          {note}
        </CustomText>
      ) : null}
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {gap: wp(10), paddingTop: wp(12), paddingHorizontal: wp(16), borderTopWidth: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
});
