import {type RefObject, useEffect, useEffectEvent} from 'react';

import type {TextField} from '@/components/CustomTextInput';
import {usePresence} from '@/hooks/usePresence';

/** A keyboard that rises while the page still slides in makes both of them stutter. */
const TRANSITION_MS = 450;

/**
 * Gives the field the keyboard once its page stands still. Not if the page is already on its way out:
 * a browser would move the page below, and a tap there would miss.
 */
export function useFocusWhenShown(field: RefObject<TextField | null>, isWanted = true) {
  const isPresent = useEffectEvent(usePresence());
  useEffect(() => {
    const timer = setTimeout(
      () => isWanted && isPresent() && field.current?.focus(),
      TRANSITION_MS,
    );
    return () => clearTimeout(timer);
  }, [field, isWanted]);
}

/** A sheet that has just closed leaves the page out of reach for one more frame. */
export const focusNext = (field: RefObject<TextField | null>) =>
  requestAnimationFrame(() => field.current?.focus());
