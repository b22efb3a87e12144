import type {PushMessage} from '@/device/push/types';

/** What the app does with what a push service delivers. */
export type PushCallbacks = {
  /** A new token, at registration and whenever the service changes it. */
  onRegister: (token: string) => void;
  /** A message that arrives while the customer uses the app. */
  onNotification: (message: PushMessage) => void;
  /** The customer opened a notice. `isFromBackground`: the app was running already. */
  onOpenNotification: (data: Record<string, unknown>, isFromBackground: boolean) => void;
};
