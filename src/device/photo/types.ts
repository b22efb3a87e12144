import type {Rationale} from 'react-native';

import type {LocalFile} from '../files/types';

export type PickOptions = {
  /** In a browser both are a file; on a phone's browser "camera" offers the camera. */
  source: 'camera' | 'library';
  kind?: 'photo' | 'video';
  /** A larger photo is scaled down until its longer side has this many pixels. */
  maxSide?: number;
  /** On a phone a photo of more pixels is scaled down. Unlike `maxSide` it leaves a long screenshot legible. */
  maxPixels?: number;
  /** Of a photo's compression, from 0 to 1. */
  quality?: number;
  /** A photo of another kind becomes a JPEG. */
  asJpeg?: true;
  /**
   * The app waits for a chosen file. A phone's picker tells nothing between the choice and the file, so there
   * it is called before the picker opens.
   */
  onReading?: () => void;
};

/** "blocked": the system asks no more, and only its settings can allow it. */
export type Permission = 'granted' | 'denied' | 'blocked';

export type Photo = {
  /**
   * "gallery" is an iPhone's permission to add pictures; choosing from the library needs none. Android shows
   * the `rationale` to a customer who has refused the camera before.
   */
  askPermission: (what: 'camera' | 'gallery', rationale?: Rationale) => Promise<Permission>;
  /**
   * One photo or video; nothing when the customer cancels. Call it only after a sheet has closed: iOS
   * does not show a picker over one that is leaving.
   */
  pickMedia: (options: PickOptions) => Promise<LocalFile | undefined>;
};
