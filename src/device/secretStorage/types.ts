/** The storage engine of what must not lie open on the phone. */
export type SecretStorage = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
  /** Tells of changes by other tabs of a browser. Gives the function that ends it. */
  watch: (key: string, listener: () => void) => () => void;
};
