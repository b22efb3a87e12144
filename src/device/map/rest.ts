import {Platform} from 'react-native';

/** How long the map has to stand still: Android reports several rests while a flung map runs out. */
export const REST_MS = Platform.select({android: 300, default: 100});
