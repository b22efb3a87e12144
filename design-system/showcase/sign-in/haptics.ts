import {notificationAsync, NotificationFeedbackType} from 'expo-haptics';

// A device that cannot vibrate refuses: nobody misses anything then.
const play = (type: NotificationFeedbackType) => notificationAsync(type).catch(() => {});

export function playNegativeHaptic() {
  void play(NotificationFeedbackType.Error);
}

export function playPositiveHaptic() {
  void play(NotificationFeedbackType.Success);
}
