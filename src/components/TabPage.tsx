import type {NavigationState, ParamListBase, RouteProp} from '@react-navigation/native';
import {createContext, type ReactNode, Suspense, use} from 'react';

import {Coverable} from './Coverable';
import {PageBoundary} from './PageBoundary';
import {PageLoading} from './PageLoading';

const OpenTab = createContext<string | undefined>(undefined);

type LayoutProps = {state: NavigationState<ParamListBase>; children: ReactNode};

/**
 * The `layout` of tabs tells their pages which one is open. `useNavigationState` would miss it when a
 * tab is left again at once, and leave the page in sight out of reach.
 */
export const tabsLayout = ({state: {routes, index}, children}: LayoutProps) => (
  <OpenTab value={routes[index]?.key}>{children}</OpenTab>
);

type Props = {route: Pick<RouteProp<never>, 'key'>; children: ReactNode};

/** What stands round the page of a tab. One that was left is out of a keyboard's reach too. */
export function TabPage({route, children}: Props) {
  const isOpen = use(OpenTab) === route.key;
  return (
    <Coverable isCovered={!isOpen}>
      <PageBoundary>
        <Suspense fallback={<PageLoading />}>{children}</Suspense>
      </PageBoundary>
    </Coverable>
  );
}
