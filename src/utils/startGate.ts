/** A service without a key never starts; what waits for it must not grow for the whole run. */
const MOST_HELD = 100;

/** Holds the first calls to a service until it has started, and then makes them in their order. */
export function createStartGate() {
  let held: (() => void)[] | undefined = [];
  return {
    isOpen: () => !held,
    open() {
      const calls = held ?? [];
      held = undefined;
      calls.forEach(call => call());
    },
    behind:
      <Given extends unknown[]>(call: (...given: Given) => void) =>
      (...given: Given) => {
        if (!held) {
          call(...given);
        } else if (held.length < MOST_HELD) {
          held.push(() => call(...given));
        }
      },
  };
}
