import {getForegroundPermissionsAsync, requestForegroundPermissionsAsync} from 'expo-location';
import {Platform} from 'react-native';

import {inTurn} from '../permissions/inTurn';
import {showSystemAlert} from '../systemAlert';
import {openSystemSettings} from '../systemSettings';
import type {PermissionRequest, PositionPermission} from './types';

/** Android wants a customer who has refused once to be told why the app asks again. */
const explain = ({title, message, negative, positive}: PermissionRequest) =>
  new Promise<boolean>(resolve =>
    showSystemAlert({
      title: title || 'Location Permission',
      message: message || 'Movaro needs to access your location ',
      buttons: [
        {text: negative || 'Cancel', style: 'cancel', onPress: () => resolve(false)},
        {text: positive || 'OK', onPress: () => resolve(true)},
      ],
      // Unanswered, it would hold up every later question.
      onDismiss: () => resolve(false),
    }),
  );

async function ask(request: PermissionRequest): Promise<boolean> {
  // An approximate position counts as granted; asking again would press for the exact one.
  const {granted, canAskAgain, status} = await getForegroundPermissionsAsync();
  if (granted) {
    return true;
  }
  if (Platform.OS === 'android' && status === 'denied' && canAskAgain) {
    if (!(await explain(request))) {
      return false;
    }
  }
  // Also after a final refusal: Android says the same of "ask every time", and does ask then.
  const answer = await requestForegroundPermissionsAsync();
  if (!answer.granted && !answer.canAskAgain && !canAskAgain && request.leadsToSettings) {
    await openSystemSettings();
  }
  return answer.granted;
}

export const {askPermission, hasPermission}: PositionPermission = {
  askPermission: (request = {}) => inTurn(() => ask(request)).catch(() => false),
  hasPermission: () =>
    getForegroundPermissionsAsync().then(
      ({granted}) => granted,
      () => false,
    ),
};
