import type {ReactNode} from 'react';
import {Pressable, StatusBar, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Layer} from '@/components/LayerHost';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';

type Props = {children: ReactNode; caption?: string; onClose: () => void};

const DIALOG = {role: 'dialog', 'aria-modal': true} as const;
const LEAST_TOP = 32;
const CROSS = 50;

/** A black window over all screens. Its content finds only the contexts that enclose the whole app. */
export function FullScreen({children, caption, onClose}: Props) {
  const text = useText();
  const top = Math.max(useSafeAreaInsets().top, LEAST_TOP);
  useDismissal(true, onClose);
  return (
    <Layer>
      <View {...DIALOG} style={styles.window}>
        <StatusBar barStyle="light-content" />
        {children}
        <View pointerEvents="box-none" style={[styles.bar, {top}]}>
          {caption ? (
            <CustomText type="P1_MEDIUM" color={colors.white} aria-live="polite">
              {leftToRight(caption)}
            </CustomText>
          ) : null}
          <Pressable
            accessibilityRole="button"
            aria-label={text('close', 'Close')}
            onPress={onClose}
            style={styles.cross}>
            <Icon name="close" size={30} color={colors.grey.dark} />
          </Pressable>
        </View>
      </View>
    </Layer>
  );
}

const centred = {alignItems: 'center', justifyContent: 'center'} as const;
const styles = StyleSheet.create({
  window: {flex: 1, justifyContent: 'center', backgroundColor: '#000'},
  bar: {...centred, position: 'absolute', start: 0, end: 0, height: CROSS},
  cross: {
    ...centred,
    position: 'absolute',
    end: 24,
    width: CROSS,
    height: CROSS,
    borderRadius: CROSS / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
