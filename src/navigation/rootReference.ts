import {createNavigationContainerRef} from '@react-navigation/native';

/**
 * Navigates from code that belongs to no screen. Ask `isReady()` first: before the first screen has
 * mounted a call does nothing but complain.
 */
export const rootNavigationRef = createNavigationContainerRef();
