import {lazy} from 'react';

/** The design system's showcase, at an address of its own. */
export const Showcase =
  location.pathname === '/showcase' ? lazy(() => import('@brevant/design-system')) : null;
