/** A browser has no UI thread of its own, and `Animated` complains when it is asked for one. */
export const nativeDriver = false;
