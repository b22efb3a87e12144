import {useState} from 'react';

import {readBase64} from '@/device/files';
import {askPermission, pickMedia} from '@/device/photo';
import type {PickOptions} from '@/device/photo/types';
import {showSystemAlert} from '@/device/systemAlert';
import {useText} from '@/hooks/useText';
import {useReadState} from '@/store/hooks';

/** A picture that goes out with the next message. */
export type PickedImage = {
  uri: string;
  /** The whole picture, as a data address. */
  base64: string;
  type: string;
  fileName: string;
};

const MEGABYTE = 1_048_576;
const USUAL_LIMIT = 5;
const SMALL_ENOUGH = {quality: 0.6, maxSide: 1200};

/** Gives a photo for a message; nothing when the customer changes their mind or it cannot be had. */
export function useImagePicker() {
  const text = useText();
  const readState = useReadState();
  const [isPicking, setPicking] = useState(false);
  /** Chosen, and not in the composer yet: a message that went out now would lack it. */
  const [isReading, setReading] = useState(false);

  async function pick(source: PickOptions['source']): Promise<PickedImage | null> {
    const isCamera = source === 'camera';
    setPicking(true);
    try {
      const file = await pickMedia({...SMALL_ENOUGH, source, onReading: () => setReading(true)});
      if (!file) {
        return null;
      }
      const limit = readState().splash.splashData.support_chat_file_size_limit || USUAL_LIMIT;
      if (file.size / MEGABYTE > limit) {
        const message = `Oops! Your image is too big. Maximum size is ${limit} MB.`;
        showSystemAlert({
          title: text('big_file_alert_title', 'File too big'),
          message: text('big_file_alert_msg', message),
        });
        return null;
      }
      return {
        uri: file.uri,
        // The assistant takes every picture under this name.
        base64: `data:image/jpeg;base64,${await readBase64(file.uri)}`,
        type: file.type || 'image/jpeg',
        fileName: file.name || (isCamera ? 'photo.jpg' : 'image.jpg'),
      };
    } catch (error) {
      console.log(isCamera ? 'Error taking photo:' : 'Error picking image from library:', error);
      showSystemAlert({
        title: text('assistant_photo_failed_title', 'Error'),
        message: isCamera
          ? text('assistant_photo_not_taken', 'Failed to take photo')
          : text('assistant_photo_not_picked', 'Failed to pick image from library'),
      });
      return null;
    } finally {
      setPicking(false);
      setReading(false);
    }
  }

  async function mayUseCamera() {
    try {
      const answer = await askPermission('camera', {
        title: text('camera_permission_title', 'Camera Permission'),
        message: text(
          'camera_permission_message',
          'This app needs access to your camera to take photos.',
        ),
        buttonNeutral: text('ask_later', 'Ask Me Later'),
        buttonNegative: text('cancel', 'Cancel'),
        buttonPositive: text('OK', 'OK'),
      });
      return answer === 'granted';
    } catch (error) {
      console.log('Camera permission error:', error);
      return false;
    }
  }

  return {
    isPicking,
    isReading,
    pickFromLibrary: () => pick('library'),
    async takePhoto() {
      if (await mayUseCamera()) {
        return pick('camera');
      }
      showSystemAlert({
        title: text('assistant_camera_refused_title', 'Permission Denied'),
        message: text('assistant_camera_refused', 'Camera permission is required to take photos.'),
      });
      return null;
    },
  };
}
