import type {ViewCapture} from './types';

export const {captureView, removeTempCaptureFile, openGalleryApp}: ViewCapture = {
  captureView: async view => {
    // A large script that few customers ever need.
    const {captureRef} = await import('react-native-view-shot');
    return captureRef(view, {format: 'png', quality: 1, result: 'data-uri'});
  },
  // The picture is its own address: there is no file.
  removeTempCaptureFile: () => {},
};
