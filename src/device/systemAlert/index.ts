import {Alert, AppState} from 'react-native';

import {isRTL} from '../direction';
import {whenActive} from '../permissions/whenActive';
import type {ShowSystemAlert} from './types';

export const showSystemAlert: ShowSystemAlert = ({
  title = '',
  message,
  buttons = [{text: isRTL() ? 'حسناً' : 'OK'}],
  cancellable = false,
  onDismiss,
}) => {
  const show = () => Alert.alert(title, message, buttons, {cancelable: cancellable, onDismiss});
  // Android forgets an alert that comes while another app is in front, or the screen is dark.
  if (AppState.currentState === 'background') {
    void whenActive().then(show);
  } else {
    show();
  }
};
