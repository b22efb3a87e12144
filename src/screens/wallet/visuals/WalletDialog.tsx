import {shadowL, typography} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';

import {Layer} from '@/components/LayerHost';
import {useUnreadGuard} from '@/components/secondPress';
import {useDismissal} from '@/components/sheet/openSheets';
import {TokenText} from '@/components/TokenText';

import {useWalletDs} from './useWalletDs';

type Props = {
  title: string;
  message: string;
  /** The backdrop's name for screen readers. */
  dismissLabel: string;
  onDismiss: () => void;
  /** Its buttons. */
  children: ReactNode;
};

/** A card in the middle of the dimmed screen, for as long as it is drawn. */
export function WalletDialog(props: Props) {
  return (
    <Layer>
      <DialogView {...props} />
    </Layer>
  );
}

function DialogView({title, message, dismissLabel, onDismiss, children}: Props) {
  const {c} = useWalletDs();
  useDismissal(true, onDismiss);
  useUnreadGuard();
  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(150)}
      style={styles.screen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={dismissLabel}
        onPress={onDismiss}
        style={[StyleSheet.absoluteFill, {backgroundColor: c['overlay/l-inverse-constant']}]}
      />
      <View accessibilityRole="alert" style={[styles.card, {backgroundColor: c['surface/base']}]}>
        <TokenText type={typography.bodyL.bold}>{title}</TokenText>
        <TokenText type={typography.bodyM.regular}>{message}</TokenText>
        <View style={styles.buttons}>{children}</View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  card: {...shadowL, gap: 8, width: 300, maxWidth: '100%', padding: 24, borderRadius: 32},
  buttons: {marginTop: 12},
});
