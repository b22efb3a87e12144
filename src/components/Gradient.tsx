import {LinearGradient} from 'expo-linear-gradient';

/**
 * Every gradient of the app, from the top down unless `start` and `end` say otherwise. An iPhone cuts off
 * what stands out of it. Android rounds single corners only with `overflow: 'hidden'`.
 */
export const Gradient = LinearGradient;
