import {lazy, Suspense} from 'react';

import type {ShowcaseProps} from './Showcase';

// Every screen of an app imports the package: the showcase's own code must not come with it.
const Showcase = lazy(() => import('./Showcase'));

export function App(props: ShowcaseProps) {
  return (
    <Suspense fallback={null}>
      <Showcase {...props} />
    </Suspense>
  );
}
