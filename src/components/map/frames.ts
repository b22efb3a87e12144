const FRAME_MS = 40;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/**
 * Calls the listener 25 times a second until the function that it gives is called. All listeners share one
 * moment, so that the screen is drawn once for all that moves.
 */
export function onFrame(listener: () => void): () => void {
  listeners.add(listener);
  timer ??= setInterval(() => listeners.forEach(draw => draw()), FRAME_MS);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) {
      clearInterval(timer);
      timer = undefined;
    }
  };
}
