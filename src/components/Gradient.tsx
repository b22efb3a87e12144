import {LinearGradient} from 'expo-linear-gradient';

/** Every gradient of the app, from the top down unless `start` and `end` say otherwise. */
export const Gradient = LinearGradient;
