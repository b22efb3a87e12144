export type PushMessage = {
  notification?: {
    title?: string;
    body?: string;
    android?: {channelId?: string; sound?: string};
  };
  /** What the app acts on when the customer opens the notice. */
  data: Record<string, unknown>;
};

type Stop = () => void;

export type Push = {
  /** Whether notices may be shown. "unknown": the customer has not been asked yet. */
  checkPermission: () => Promise<'granted' | 'denied' | 'unknown'>;
  requestPermission: () => Promise<void>;
  getToken: () => Promise<string | null>;
  deleteToken: () => Promise<void>;
  onTokenRefresh: (listener: (token: string) => void) => Stop;
  /** A message that arrives while the customer uses the app. */
  onMessage: (listener: (message: PushMessage) => void) => Stop;
  /** The customer opened a notice while the app was in the background. */
  onOpened: (listener: (message: PushMessage) => void) => Stop;
  /** The notice that launched the app. */
  getInitialNotice: () => Promise<PushMessage | null>;
  /** For the entry point: a message that arrives in the background is taken, and nothing is done. */
  acceptBackgroundMessages: () => void;
};
