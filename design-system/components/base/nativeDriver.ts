/** For `useNativeDriver`: springs and fades run on the UI thread. */
export const nativeDriver = true;
