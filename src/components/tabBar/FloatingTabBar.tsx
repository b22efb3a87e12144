import {BottomTabBarHeightCallbackContext} from '@react-navigation/bottom-tabs';
import {type ReactNode, useContext} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Gradient} from '@/components/Gradient';
import {useExperiment} from '@/hooks/useExperiment';
import {useAppSelector} from '@/store/hooks';
import {COMPACT_NAVBAR_PILL_HEIGHT, hp, wp} from '@/utils/sizing';

import {TabPill} from './TabPill';

type Props = {
  /** How many tabs there are, and which of them is open. */
  count: number;
  focusedIndex: number;
  hasShadow?: boolean;
  /** The assistant's button. Where there is one, the tabs make room for it. */
  assistant?: ReactNode;
  children: (compact: boolean) => ReactNode;
};

/**
 * The bar of every set of tabs. It floats over the screens and tells them its height: a list leaves
 * `useTabBarSpace()` below its last row.
 */
export function FloatingTabBar({count, focusedIndex, hasShadow, assistant, children}: Props) {
  const {bottom} = useSafeAreaInsets();
  const reportHeight = useContext(BottomTabBarHeightCallbackContext);
  const hasAssistant = useAppSelector(state => state.splash.splashData.movaro_ai_enabled);
  const hasVerticalTabs = useExperiment('vertical-based-navbar').isOn;
  const {isOn} = useExperiment('ai-assistant');
  const compact = Boolean(assistant) && hasAssistant === true && hasVerticalTabs && isOn;

  const inset = Platform.OS === 'ios' ? Math.max(bottom / 1.5, 8) : bottom + 8;
  return (
    <View
      pointerEvents="box-none"
      style={[styles.bar, compact && styles.compact, {paddingBottom: inset}]}
      onLayout={({nativeEvent: {layout}}) => {
        if (layout.height > 0) {
          reportHeight?.(layout.height);
        }
      }}>
      <Gradient colors={['rgba(23, 32, 50, 0)', 'rgba(23, 32, 50, 0.14)']} style={styles.shade} />
      <TabPill count={count} focusedIndex={focusedIndex} compact={compact} hasShadow={hasShadow}>
        {children(compact)}
      </TabPill>
      {compact && (
        <View pointerEvents="box-none" style={styles.slot}>
          {assistant}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(16),
    paddingHorizontal: wp(16),
  },
  compact: {paddingHorizontal: 0, paddingStart: wp(16), paddingEnd: wp(8)},
  shade: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    height: hp(140),
    pointerEvents: 'none',
  },
  slot: {width: COMPACT_NAVBAR_PILL_HEIGHT, height: COMPACT_NAVBAR_PILL_HEIGHT},
});
