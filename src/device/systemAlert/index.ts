import {Alert} from 'react-native';

import {isRTL} from '../direction';
import type {ShowSystemAlert} from './types';

export const showSystemAlert: ShowSystemAlert = ({
  title = '',
  message,
  buttons = [{text: isRTL() ? 'حسناً' : 'OK'}],
  cancellable = false,
}) => Alert.alert(title, message, buttons, {cancelable: cancellable});
