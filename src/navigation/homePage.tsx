import {useEffect} from 'react';

import {lazyPage} from '@/components/lazyPage';
import Splash from '@/screens/startup/Splash';

export const homePage = lazyPage(() => import('@/screens/home/Home'));

/** Home's script is no part of the start's, but loads while the splash waits for its answers. */
export function SplashBeforeHome() {
  useEffect(() => void homePage.preload(), []);
  return <Splash />;
}
