import {storage} from '../storage';

const KEY = 'backgroundServiceRecord';

/** One text for work that runs without the app's screens: who is signed in, and the push token. */
export const backgroundRecord = {
  getData: () => storage.getItem(KEY),
  setData: (text: string) => storage.setItem(KEY, text),
};
