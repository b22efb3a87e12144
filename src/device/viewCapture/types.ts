import type {View} from 'react-native';

export type ViewCapture = {
  /** Draws a view, also one off the screen, into a temporary PNG file, and gives its address. */
  captureView: (view: View, fileName?: string) => Promise<string>;
  /** Deletes a file of `captureView`, and no other. Never throws. */
  removeTempCaptureFile: (uri: string) => void;
  /** Opens the gallery, where the system allows it at this picture. Absent without a gallery. */
  openGalleryApp?: (savedUri?: string) => Promise<void>;
};
