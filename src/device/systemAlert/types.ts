export type AlertButton = {text: string; style?: 'cancel' | 'destructive'; onPress?: () => void};

export type AlertOptions = {
  title?: string;
  message?: string;
  /** Without any, one that only closes. */
  buttons?: AlertButton[];
  /** A tap beside the alert, or back, closes it. */
  cancellable?: boolean;
  /** On Android: closed without a button, as also happens when another alert takes its place. */
  onDismiss?: () => void;
};

/** The system's own dialog, above everything the app draws. */
export type ShowSystemAlert = (options: AlertOptions) => void;
