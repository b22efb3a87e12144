import {NavigationRouteContext} from '@react-navigation/native';
import {createContext, use, useLayoutEffect} from 'react';

/** Only pages have one: the header of a sheet says nothing of the page below it. */
export const PageTitleContext = createContext<((title: string) => void) | null>(null);

/** By the key of the page's route. */
const titles = new Map<string, string>();
const listeners = new Set<() => void>();

export const titleOfPage = (routeKey: string) => titles.get(routeKey);

export function onPageTitle(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Tells the page's title: to its boundary, where it stays when the page breaks, and to a browser's
 * tab. The kit's headers call it; a page without one of them does so itself.
 */
export function usePageTitle(title: unknown) {
  const keep = use(PageTitleContext);
  const routeKey = use(NavigationRouteContext)?.key;
  useLayoutEffect(() => {
    if (keep && title && typeof title === 'string') {
      keep(title);
      if (routeKey) {
        titles.set(routeKey, title);
        listeners.forEach(tell => tell());
      }
    }
  }, [keep, routeKey, title]);
}
