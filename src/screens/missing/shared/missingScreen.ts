import {lazy} from 'react';

/** Stands in the tables of the routes for every screen that has not been built yet. */
export const missingScreen = lazy(() => import('@/screens/missing/MissingScreen'));
