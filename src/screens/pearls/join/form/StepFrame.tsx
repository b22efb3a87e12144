import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, wp} from '@/utils/sizing';

import {OnboardingProgress} from './OnboardingProgress';

type Props = {step: 1 | 2; closeEvent?: string; children: ReactNode};

/** The page of one step of the joining form, with its progress and its way out. */
export function StepFrame({step, closeEvent, children}: Props) {
  const text = useText();
  const goBack = useGoBack();
  const {top} = useSafeAreaInsets();
  const close = () => {
    if (closeEvent) {
      AnalyticService.recordEvent(closeEvent);
    }
    goBack();
  };
  return (
    <View style={styles.page}>
      <View style={[styles.bar, {paddingTop: Math.max(top, hp(16))}]}>
        <OnboardingProgress currentStep={step} />
        <CircleButtonV2
          size="medium"
          Icon={PearlsIcons.Cross}
          iconSize={16}
          accessibilityLabel={text('close', 'Close')}
          onPress={close}
          style={styles.close}
        />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: pearlsTheme.surface},
  bar: {gap: hp(16), paddingBottom: hp(8), paddingHorizontal: wp(16)},
  close: {
    alignSelf: 'flex-end',
    width: wp(36),
    height: wp(36),
    backgroundColor: pearlsTheme.surface_secondary,
  },
});
