import type {TextInputChangeEvent} from 'react-native';

/** The `onChange` of a field that regroups its digits: the caret stays behind the digit just typed. */
export type KeepCaret = (event: TextInputChangeEvent) => void;
