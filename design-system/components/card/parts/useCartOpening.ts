import {useEffect, useState} from 'react';

const COLLAPSE_DELAY = 3000;

/** Whether a cart control shows its stepper. It closes by itself when nobody taps it. */
export function useCartOpening(hasItems: boolean, hasStepper: boolean) {
  const [isOpen, setIsOpen] = useState(false);
  const [taps, setTaps] = useState(0);
  const isExpanded = isOpen && hasStepper;

  // Only the fall to nothing closes it: a control opened by the first add still counts nothing.
  const [hadItems, setHadItems] = useState(hasItems);
  if (hadItems !== hasItems) {
    setHadItems(hasItems);
    if (!hasItems) {
      setIsOpen(false);
    }
  }

  useEffect(() => {
    const timer = isExpanded ? setTimeout(() => setIsOpen(false), COLLAPSE_DELAY) : undefined;
    return () => clearTimeout(timer);
  }, [isExpanded, taps]);

  const keepOpen = () => setTaps(count => count + 1);
  return {
    isExpanded,
    wasOpened: taps > 0,
    open: () => {
      setIsOpen(true);
      keepOpen();
    },
    /** Starts the delay anew. */
    keepOpen,
  };
}
