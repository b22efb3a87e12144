import {createNavigationContainerRef} from '@react-navigation/native';

/**
 * Navigates from code that belongs to no screen. Ask `isReady()` first: before the first screen has
 * mounted a call does nothing but complain.
 */
export const rootNavigationRef = createNavigationContainerRef();

/** The home tabs that this customer has. Only the root knows them before one has been changed. */
export const shownTabs = () =>
  rootNavigationRef.isReady()
    ? rootNavigationRef.getRootState()?.routes.find(({name}) => name === 'Bottom')?.state
        ?.routeNames
    : undefined;

export type KnownRoute = {
  root: string;
  /** None for a root route that is a page itself, or opens on its first one. */
  screen?: string;
  needsSignIn: boolean;
  /** The checked params for an opening from outside, or null; without it nobody outside may ask. */
  accept?: (given: Record<string, unknown>) => object | null | undefined;
};
type FindRoute = (screen: string, root?: string) => KnownRoute | undefined;

let find: FindRoute = () => undefined;

/** The tables of the routes hand themselves over, because hooks and screens never import them. */
export function connectRoutes(findInTables: FindRoute) {
  find = findInTables;
}

/** What the tables say of a route that somebody else has named. The root is only looked into first. */
export const findRoute: FindRoute = (screen, root) => find(screen, root) ?? find(screen);
