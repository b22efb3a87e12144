// What home holds of the treasure. The code behind it loads only when it is needed.
import {type ReactNode, Suspense} from 'react';

import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import {useAppSelector} from '@/store/hooks';
import {getTreasurePopupVisible, selectIsTreasureRunning} from '@/store/treasure/selectors';

const TreasureLoader = lazyPage(() => import('@/screens/treasure/TreasureLoader'));
const TreasurePopup = lazyPage(() => import('@/screens/treasure/TreasurePopup'));

const Quietly = ({children}: {children: ReactNode}) => (
  <PageBoundary fallback={null}>
    <Suspense fallback={null}>{children}</Suspense>
  </PageBoundary>
);

/** The row that asks for the offer. It draws nothing. */
export const TreasureItem = () => (
  <Quietly>
    <TreasureLoader />
  </Quietly>
);

/** Lies over the home tabs. */
export function TreasurePopupHost() {
  const isShown = useAppSelector(
    state => selectIsTreasureRunning(state) && getTreasurePopupVisible(state),
  );
  return (
    isShown && (
      <Quietly>
        <TreasurePopup />
      </Quietly>
    )
  );
}
