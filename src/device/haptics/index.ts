import * as Haptics from 'expo-haptics';

const FEEL = {
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  impactMedium: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium),
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

/** A short pulse under the finger. A phone without the motor stays silent. */
export function haptic(kind: keyof typeof FEEL = 'impactLight') {
  FEEL[kind]().catch(() => {});
}
