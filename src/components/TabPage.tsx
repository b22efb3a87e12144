import {type RouteProp, useNavigationState} from '@react-navigation/native';
import {type ReactNode, Suspense} from 'react';

import {Coverable} from './Coverable';
import {PageBoundary} from './PageBoundary';
import {PageLoading} from './PageLoading';

type Props = {route: Pick<RouteProp<never>, 'key'>; children: ReactNode};

/** What stands round the page of a tab. One that was left is out of a keyboard's reach too. */
export function TabPage({route, children}: Props) {
  const isOpen = useNavigationState(({routes, index}) => routes[index]?.key === route.key);
  return (
    <Coverable isCovered={!isOpen}>
      <PageBoundary>
        <Suspense fallback={<PageLoading />}>{children}</Suspense>
      </PageBoundary>
    </Coverable>
  );
}
