export type DeviceInfo = {
  /** Stays the same for this installation. */
  getUniqueId: () => Promise<string>;
  /** As the store shows it. */
  appVersion: string;
  /** The system, in the words of the back end. */
  systemName: 'android' | 'ios';
  brand: string;
  /** What an Android phone says it has, by its makers' names. */
  getFeatures: () => Promise<string[]>;
  /** BCP 47 tag of the language that the phone is set to. */
  systemLocale: string;
};
