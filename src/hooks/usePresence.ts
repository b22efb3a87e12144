import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useRef} from 'react';

type Options = {
  /** For a row of a list: it may scroll away meanwhile, so only its page counts. */
  isRow?: boolean;
};

/**
 * Gives the function that says, after a wait, whether the customer still looks at this page or
 * sheet: it has not closed, and no other page lies over it.
 */
export function usePresence({isRow = false}: Options = {}): () => boolean {
  // Sheets of the whole app stand outside all pages.
  const page = use(NavigationContext);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => (isOpen.current || (isRow && page !== undefined)) && (page?.isFocused() ?? true);
}
