/** Keeps the screen from going dark, until it is told otherwise. */
export type KeepScreenOn = (isOn: boolean) => void;
