export type Links = {
  /** Hands the address to the browser, the dialler or another app. False if nobody took it. */
  openOutside: (address: string) => Promise<boolean>;
  /** Whether an app is installed that takes the address. Its scheme must stand in `app.config.js`. */
  canOpenOutside: (address: string) => Promise<boolean>;
  /** Offers the text to the customer's other apps. False if the customer thought better of it. */
  share: (text: string, title?: string) => Promise<boolean>;
};
