export {wait as fakePromise} from '@/utils/wait';

/** Between a sheet that closes and the sheet or alert that follows it. */
export const SHEET_PAUSE_MS = 200;
