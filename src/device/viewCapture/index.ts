import {Linking, Platform} from 'react-native';
import {captureRef, releaseCapture} from 'react-native-view-shot';

import type {ViewCapture} from './types';

const ALL_PICTURES =
  'intent:content://media/external/images/media#Intent;scheme=content;action=android.intent.action.VIEW;type=vnd.android.cursor.dir/image;end';

const normalizeFileUri = (path: string) =>
  /^(file|content):\/\//.test(path) ? path : `file://${path}`;

const androidViewImageIntent = (uri: string) =>
  `intent:${uri}#Intent;scheme=content;action=android.intent.action.VIEW;type=image/*;end`;

export const {captureView, removeTempCaptureFile, openGalleryApp}: ViewCapture = {
  captureView: async (view, fileName) => {
    // The package adds the ending, and Android refuses a name of less than three letters.
    const stem = fileName?.replace(/\.png$/, '').padEnd(3, '_');
    const options = {format: 'png', quality: 1, result: 'tmpfile'} as const;
    return normalizeFileUri(await captureRef(view, {...options, ...(stem && {fileName: stem})}));
  },

  // The package deletes only what lies in its temporary folder. On iOS it expects a bare path.
  removeTempCaptureFile: uri => releaseCapture(uri.replace(/^file:\/\//, '')),

  openGalleryApp: async savedUri => {
    const opening =
      Platform.OS === 'ios'
        ? Linking.openURL('photos-redirect://')
        : savedUri
          ? Linking.openURL(androidViewImageIntent(savedUri)).catch(() => Linking.openURL(savedUri))
          : Linking.openURL(ALL_PICTURES);
    await opening.catch(() => {});
  },
};
