import {setStringAsync} from 'expo-clipboard';

/** Puts the text on the clipboard. False if the system refused. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
