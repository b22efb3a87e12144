// React 19.2 renews what `useEffectEvent` holds only in plain components: inside `memo` and
// `forwardRef` it keeps the values of the first drawing for good. Ours takes its place in React
// itself, so that the compiler and the linter still know the hook and nobody has to remember this.
import React, {useInsertionEffect, useRef} from 'react';

function useEffectEvent<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  // Runs before any effect that could call the event.
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return (...args: Args) => latest.current(...args);
}

Object.assign(React, {useEffectEvent});
