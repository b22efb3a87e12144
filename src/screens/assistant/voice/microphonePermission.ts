import * as microphone from '@/device/microphone';
import * as speech from '@/device/speech';
import {showSystemAlert} from '@/device/systemAlert';
import {hasSettingsPage, openSystemSettings} from '@/device/systemSettings';
import {text} from '@/store/splash/texts';

/** Whether the assistant may hear the customer, and understand them. Never asks. */
export const checkMicrophonePermission = async (): Promise<boolean> =>
  (await microphone.hasPermission()) && (await speech.hasPermission().catch(() => false));

/** Asks for what is missing. A refusal is explained, with the way to the phone's settings. */
export async function requestMicrophonePermission(): Promise<boolean> {
  const isGranted =
    (await microphone.askPermission()) && (await speech.askPermission().catch(() => false));
  if (!isGranted) {
    showSystemAlert({
      title: text('title_for_200', 'Voice Access'),
      message: text(
        'microphone_permission_denied_message',
        'Microphone and speech recognition access is required for voice features. Please enable them in Settings.',
      ),
      buttons: hasSettingsPage
        ? [
            {
              text: text('Cancel_in_card_expiry_date_selection', text('CANCEL', 'Cancel')),
              style: 'cancel',
            },
            {
              text: text('open_settings', 'Open Settings'),
              onPress: () => void openSystemSettings(),
            },
          ]
        : [{text: text('OK', 'OK')}],
      cancellable: true,
    });
  }
  return isGranted;
}
