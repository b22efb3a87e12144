type Key = number | string | null | undefined;
type Run = () => unknown;

const nothing = () => {};
const STEP_MS = 50;

/** One callback for each key, compared as text; the newest holds it. */
function createSlots() {
  const slots = new Map<string, Run>();
  return {
    slots,
    register: (key: Key, run: Run) => {
      if (!key) {
        return nothing;
      }
      const name = String(key);
      slots.set(name, run);
      return () => {
        if (slots.get(name) === run) {
          slots.delete(name);
        }
      };
    },
    trigger: (key: Key) => {
      const run = slots.get(String(key));
      run?.();
      return run !== undefined;
    },
  };
}

/** What product views let the assistant start, by the product's key. */
export function createAnimationCallbacks() {
  const flights = createSlots();
  const clearings = createSlots();
  const celebrations = new Map<string, Set<Run>>();
  return {
    registerCallback: flights.register,
    triggerAnimation: flights.trigger,
    registerClearCartCallback: clearings.register,
    triggerClearCartAnimation: clearings.trigger,

    /** One after another, as long as each is still there. */
    triggerAllClearCartAnimations: () => {
      const keys = [...clearings.slots.keys()];
      keys.forEach((key, index) => setTimeout(() => clearings.trigger(key), index * STEP_MS));
      return keys.length > 0;
    },

    registerPopupQtyCelebration: (key: Key, run: Run) => {
      if (!key) {
        return nothing;
      }
      const name = String(key);
      const own = celebrations.get(name) ?? new Set();
      celebrations.set(name, own.add(run));
      return () => {
        own.delete(run);
        if (own.size === 0 && celebrations.get(name) === own) {
          celebrations.delete(name);
        }
      };
    },
    triggerPopupQtyCelebration: (key: Key) => {
      const own = celebrations.get(String(key));
      own?.forEach(run => {
        try {
          run();
        } catch {
          // One view's fault must not keep the others from celebrating.
        }
      });
      return own !== undefined;
    },
  };
}

export type AnimationCallbacks = ReturnType<typeof createAnimationCallbacks>;

const inert = () => nothing;
const none = () => false;
export const NO_CALLBACKS: AnimationCallbacks = {
  registerCallback: inert,
  registerClearCartCallback: inert,
  registerPopupQtyCelebration: inert,
  triggerAnimation: none,
  triggerClearCartAnimation: none,
  triggerAllClearCartAnimations: none,
  triggerPopupQtyCelebration: none,
};
