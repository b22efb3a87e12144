/** Between a sheet that closes and the sheet or alert that follows it. */
export const SHEET_PAUSE_MS = 200;

export const fakePromise = (milliseconds: number) =>
  new Promise<void>(resolve => setTimeout(resolve, milliseconds));
