import type {NativeSyntheticEvent, TextInputKeyPressEventData} from 'react-native';

export type KeyPress = NativeSyntheticEvent<TextInputKeyPressEventData>;
