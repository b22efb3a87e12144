import {createContext, use, useLayoutEffect} from 'react';

export const PageTitleContext = createContext<(title: string) => void>(() => {});

/** Tells the page's boundary its title, which stays when the page breaks. The kit's headers call it. */
export function usePageTitle(title: unknown) {
  const keep = use(PageTitleContext);
  useLayoutEffect(() => {
    if (title && typeof title === 'string') {
      keep(title);
    }
  }, [keep, title]);
}
