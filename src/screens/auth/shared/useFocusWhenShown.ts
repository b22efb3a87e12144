import {type RefObject, useEffect} from 'react';

import type {TextField} from '@/components/CustomTextInput';

/** A keyboard that rises while the page still slides in makes both of them stutter. */
const TRANSITION_MS = 450;

export function useFocusWhenShown(field: RefObject<TextField | null>) {
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [field]);
}
