export type DeviceInfo = {
  /** Stays the same for this installation. */
  getUniqueId: () => Promise<string>;
  /** As the store shows it. */
  appVersion: string;
  /** A store may have a newer version. A browser loads the newest one at each start. */
  isFromStore: boolean;
  /** The system, in the words of the back end. */
  systemName: 'android' | 'ios';
  brand: string;
  /** What an Android phone says it has, by its makers' names. */
  getFeatures: () => Promise<string[]>;
  /** BCP 47 tag of the language that the phone is set to. */
  systemLocale: string;
};
