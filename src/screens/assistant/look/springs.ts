import {type SharedValue, withSequence, withSpring} from 'react-native-reanimated';

/** A spring of the assistant's motion design, which names them by tension and friction. */
export const spring = (tension: number, friction: number) => ({
  mass: 1,
  stiffness: (tension - 30) * 3.62 + 194,
  damping: (friction - 8) * 3 + 25,
});

/** What is pressed gives way at once, and comes back with a little swing. */
export const PRESS_IN = {mass: 1, stiffness: 937, damping: 42};
export const PRESS_OUT = {mass: 1, stiffness: 724, damping: 31};

type Step = [scale: number, tension: number, friction: number];

/** Springs from one size to the next; only at the last does it swing. */
export const bounce = (scale: SharedValue<number>, ...steps: Step[]) =>
  scale.set(
    withSequence(
      ...steps.map(([to, tension, friction], index) =>
        withSpring(to, {...spring(tension, friction), overshootClamping: index < steps.length - 1}),
      ),
    ),
  );
