/** The first call of a burst runs at once; of the others only the last, `wait` ms after it was made. */
export function leadingDebounce(run: () => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function cancel() {
    clearTimeout(timer);
    timer = undefined;
  }

  function call() {
    const isHeld = timer !== undefined;
    cancel();
    timer = setTimeout(() => {
      timer = undefined;
      if (isHeld) {
        run();
      }
    }, wait);
    if (!isHeld) {
      run();
    }
  }

  return {call, cancel};
}
