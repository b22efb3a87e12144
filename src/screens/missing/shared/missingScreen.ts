import {lazyPage} from '@/components/lazyPage';
/** Stands in the tables of the routes for every screen that has not been built yet. */
export const missingScreen = lazyPage(() => import('@/screens/missing/MissingScreen'));
