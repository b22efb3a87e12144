import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Gradient} from '@/components/Gradient';
import MovaroProLogo from '@/components/icons/MovaroProLogo';
import {colors} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {recordOnLanding} from '@/screens/pro/proEvents';

/** The close button, over the top of a page that scrolls beneath it. */
export function AppBar() {
  const text = useText();
  const goBack = useGoBack();
  const {top} = useSafeAreaInsets();
  return (
    <View style={[styles.bar, {top: top + 12}]}>
      <CircleButtonV2
        shadow
        variant="default"
        iconName="ri-close-line"
        accessibilityLabel={text('close', 'Close')}
        onPress={() => {
          recordOnLanding('pro_close_pro_page');
          goBack();
        }}
      />
    </View>
  );
}

/** The logo on the membership's gradient. */
export function ProHero({children}: {children?: ReactNode}) {
  const {top} = useSafeAreaInsets();
  const {gradient} = colors.app.pro;
  return (
    <Gradient
      colors={gradient}
      locations={gradient.length === 2 ? [0.05, 0.6] : undefined}
      style={[styles.hero, {paddingTop: top + 44}]}>
      <MovaroProLogo />
      {children}
    </Gradient>
  );
}

const styles = StyleSheet.create({
  bar: {position: 'absolute', end: 16},
  hero: {
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    padding: 16,
    borderBottomStartRadius: 24,
    borderBottomEndRadius: 24,
    overflow: 'hidden',
  },
});
