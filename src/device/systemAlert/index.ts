import {Alert} from 'react-native';

import type {ShowSystemAlert} from './types';

export const showSystemAlert: ShowSystemAlert = ({
  title = '',
  message,
  buttons = [{text: 'OK'}],
  cancellable = false,
}) => Alert.alert(title, message, buttons, {cancelable: cancellable});
