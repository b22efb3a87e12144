/** Reads the message with a one-time code, on phones that allow it. */
export type SmsCode = {
  /** The marks by which the phone knows messages meant for this app; none where it reads no messages. */
  getHashes: () => Promise<string[]>;
  /** Gives the function that stops listening. */
  onMessage: (listener: (text: string) => void) => () => void;
};
