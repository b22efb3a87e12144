import {useSnackbar} from '@/components/feedback';
import {askPermission} from '@/device/photo';
import {openSystemSettings} from '@/device/systemSettings';

import {useText} from './useText';

/** Each request says whether the app may go on, and tells the customer why not. */
export function useReqPermission() {
  const text = useText();
  const {openToast} = useSnackbar();

  async function request(what: 'camera' | 'gallery', caption: string) {
    const answer = await askPermission(what).catch(() => 'failed' as const);
    if (answer === 'granted') {
      return true;
    }
    openToast({
      type: 'negative',
      title: text('permission_required', 'Permission Required'),
      caption,
      showCaption: true,
      showButton: answer !== 'failed',
      buttonLabel: text('settings', 'Settings'),
      onButtonPress: () => void openSystemSettings(),
    });
    return false;
  }

  return {
    requestCameraPermission: () =>
      request(
        'camera',
        text('camera_permission_required', 'Camera permission is required to take photos.'),
      ),
    requestPhotoLibraryPermission: () =>
      request(
        'gallery',
        text(
          'photo_library_permission_required',
          'Photo library permission is required to select photos.',
        ),
      ),
  };
}
