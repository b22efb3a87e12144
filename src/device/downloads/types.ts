export type Fetched = {
  status: number;
  /** The content type that the answer names, in lower case. */
  contentType: string;
  /** Where the file lies; `open` and `discard` take it. */
  uri: string;
};

export type Downloads = {
  /** Stores whatever the address answers, a refusal too, among the files that may be cleared. */
  fetchFile: (address: string, name: string) => Promise<Fetched>;
  /**
   * Shows the file in the phone's viewer, and leaves a copy among Android's downloads. A browser puts it
   * among its own. Rejects when nothing can show it.
   */
  openFile: (uri: string, name: string, type: string) => Promise<void>;
  /** Never throws. */
  discardFile: (uri: string) => void;
};
