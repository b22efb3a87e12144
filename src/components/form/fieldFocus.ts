import {type RefObject, useEffect} from 'react';

import type {TextField} from '@/components/CustomTextInput';

/** A keyboard that rises while the page still slides in makes both of them stutter. */
const TRANSITION_MS = 450;

export function useFocusWhenShown(field: RefObject<TextField | null>, isWanted = true) {
  useEffect(() => {
    const timer = setTimeout(() => isWanted && field.current?.focus(), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [field, isWanted]);
}

/** A sheet that has just closed leaves the page out of reach for one more frame. */
export const focusNext = (field: RefObject<TextField | null>) =>
  requestAnimationFrame(() => field.current?.focus());
