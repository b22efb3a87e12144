/** A file that the app can read. Its `uri` can be shown by `Picture` or `VideoView`. */
export type LocalFile = {
  uri: string;
  name: string;
  /** The content type, such as "image/jpeg". */
  type: string;
  /** In bytes; 0 when the system does not say. */
  size: number;
};

export type Files = {
  /** The whole content, without a "data:" prefix. */
  readBase64: (uri: string) => Promise<string>;
  /** Fetches a file and gives its address on the phone. A browser puts it among its downloads. */
  download: (url: string, name: string) => Promise<string>;
  /**
   * Adds a picture to the gallery, with the permission "gallery" of `device/photo`, and gives its address
   * there. Androids before 11 ask here, and a refusal rejects. A browser downloads it as `name`, and gives
   * nothing.
   */
  saveToGallery: (uri: string, name: string) => Promise<string | undefined>;
  /** Deletes a file of the app's own. Never throws. */
  removeFile: (uri: string) => void;
};

export type AppendFile = (form: FormData, field: string, file: LocalFile) => Promise<void>;
