export type Microphone = {
  /** Whether the customer lets the app hear. Never asks. */
  hasPermission: () => Promise<boolean>;
  /** Asks unless that has been answered. */
  askPermission: () => Promise<boolean>;
  /**
   * Opens the microphone and hands over what it hears, a tenth of a second at a time. Gives the function
   * that closes it. `onLost` tells that the system has taken the microphone away: for a call, say.
   */
  openMicrophone: (
    onPiece: (samples: Int16Array) => void,
    onLost: () => void,
  ) => Promise<() => void>;
};
