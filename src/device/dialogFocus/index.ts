import type {Ref} from 'react';
import type {View} from 'react-native';

/** A phone's screen reader finds a dialog by itself. */
export const useDialogFocus = (): Ref<View> | undefined => undefined;
