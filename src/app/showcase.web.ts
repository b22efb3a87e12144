import {lazy} from 'react';

import {hideLaunchScreen} from '@/device/launchScreen';

async function loadShowcase() {
  const showcase = await import('@brevant/design-system');
  // The app may have left the page in the Arabic direction.
  document.documentElement.dir = 'ltr';
  hideLaunchScreen();
  return showcase;
}

/** The design system's showcase, at an address of its own. */
export const Showcase = location.pathname === '/showcase' ? lazy(loadShowcase) : null;
