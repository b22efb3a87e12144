import {useEffect} from 'react';
import {Keyboard, Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useUnreadGuard} from '@/components/secondPress';
import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {useDialogFocus} from '@/device/dialogFocus';
import {hp, normalize, wp} from '@/utils/sizing';

import {type ActionButtonProps, OveridedButton} from './OveridedButton';

type AlertButton = Omit<ActionButtonProps, 'children'> & {
  label: string;
  /** Shows a spinner until `onPress` has finished. */
  withLoading?: boolean;
};

export type PopUpAlertOptions = {
  title?: string;
  message?: string;
  buttons?: AlertButton[];
  /** Side by side, or one under the other. */
  footerType?: 'horizontal' | 'vertical';
  nonDismissible?: boolean;
  /** The customer tapped beside the alert. */
  onDismiss?: () => void;
  /** Another alert has taken its place, unanswered. */
  onReplaced?: () => void;
};

type Props = PopUpAlertOptions & {
  /** Counts the alerts: one that replaces another has buttons of its own, none of them busy. */
  showing: number;
  handleClose: () => void;
};

const DIALOG = {role: 'alertdialog', 'aria-modal': true} as const;

export function AlertPopUp({
  title,
  message,
  buttons = [],
  footerType,
  nonDismissible = false,
  onDismiss,
  showing,
  handleClose,
}: Props) {
  const dialog = useDialogFocus();
  useUnreadGuard(showing);
  const isRow = footerType === 'horizontal';
  const progress = useSharedValue(0);
  useEffect(() => {
    Keyboard.dismiss();
    progress.set(withTiming(1));
  }, [progress]);
  const layerStyle = useAnimatedStyle(() => ({opacity: progress.get()}));
  const cardStyle = useAnimatedStyle(() => ({
    transform: [{scale: interpolate(progress.get(), [0, 1], [0.9, 1])}],
  }));

  // Back neither closes the alert nor leaves the screen below it: the question wants an answer.
  useBackRequest(true, () => {});

  const dismiss = () => {
    if (!nonDismissible) {
      onDismiss?.();
      handleClose();
    }
  };

  return (
    <Animated.View style={[styles.layer, layerStyle]}>
      <Pressable style={StyleSheet.absoluteFill} aria-hidden tabIndex={-1} onPress={dismiss} />
      <Animated.View
        ref={dialog}
        {...DIALOG}
        aria-label={[title, message].filter(Boolean).join('. ')}
        style={[styles.card, cardStyle]}>
        <View style={[styles.panel, styles.texts]}>
          {title ? (
            <CustomText type="P1_BOLD" color={colors.TextSelected} textAlign="center">
              {title}
            </CustomText>
          ) : null}
          {message ? (
            <CustomText type="P2" color={colors.TextUnselected} textAlign="center">
              {message}
            </CustomText>
          ) : null}
        </View>
        <View key={showing} style={[styles.panel, styles.buttons, isRow && styles.row]}>
          {buttons.map(({label, withLoading = false, size = 'medium', ...button}, index) => {
            const Button = withLoading ? OveridedButton : ButtonV2;
            return (
              <Button key={index} {...button} size={size} flex={isRow}>
                {label}
              </Button>
            );
          })}
        </View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: wp(24),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: '100%',
    maxWidth: 340,
    gap: 2,
    borderRadius: normalize(28),
    backgroundColor: colors.background,
    overflow: 'hidden',
  },
  panel: {backgroundColor: colors.white, borderRadius: normalize(24), padding: wp(16)},
  texts: {gap: hp(8), paddingVertical: hp(24), paddingHorizontal: wp(20)},
  buttons: {gap: hp(8)},
  row: {flexDirection: 'row', gap: wp(8)},
});
