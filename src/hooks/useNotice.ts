import {showSystemAlert} from '@/device/systemAlert';

import {useText} from './useText';

type NoticeOptions = {
  /** In place of the usual title. */
  title?: string;
  /** A tap beside the notice closes it too. */
  isDismissible?: boolean;
  onOk?: () => void;
};

/** Gives the function that tells the customer something: a title, the text, and "OK". */
export function useNotice() {
  const text = useText();
  return (message: string, {title, isDismissible = false, onOk}: NoticeOptions = {}) =>
    showSystemAlert({
      title: title ?? text('title_for_200'),
      message,
      buttons: [{text: text('OK', 'OK'), onPress: onOk}],
      cancellable: isDismissible,
    });
}
