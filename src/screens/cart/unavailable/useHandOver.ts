import {useEffect, useRef} from 'react';

/** The time that a sheet needs to leave the screen. */
export const CLOSING_MS = 300;

/** Gives the function that closes a sheet and then opens what it would have covered. */
export function useHandOver(close: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (open: () => void) => {
    close();
    clearTimeout(timer.current);
    timer.current = setTimeout(open, CLOSING_MS);
  };
}
