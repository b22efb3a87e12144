import {StackActions} from '@react-navigation/native';

import {rootNavigationRef} from '@/navigation/rootReference';

/** Screens on which an address is looked for. The list in the account is a page of its own. */
const PICKING = [
  'Location',
  'Locations',
  'NewAddress',
  'AddressFields',
  'AddressesList',
  'AddressesListEdit',
  'GCCAddresses',
];
const FORMS = ['Location', 'Locations', 'NewAddress', 'AddressFields'];

type Route = {
  name: string;
  params?: object;
  state?: {key?: string; routes: readonly Route[]};
};

/** The screens of a stack; one that was only just opened knows its first one by its params. */
function screensOf({state, params}: Route): readonly Route[] {
  return state?.routes ?? (params && 'screen' in params ? [{name: String(params.screen)}] : []);
}

const countOnTop = (routes: readonly Route[], isWanted: (route: Route) => boolean): number => {
  const below = routes.findLastIndex(route => !isWanted(route));
  return routes.length - 1 - below;
};

/**
 * Closes the address screens on top, however many there are and whichever stacks they are in: the
 * customer is back on the page that wanted an address. "forms" keeps a list of addresses open.
 */
export function leaveAddressScreens(which: 'all' | 'forms' = 'all') {
  const root = rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : undefined;
  if (!root) {
    return;
  }
  const names = which === 'all' ? PICKING : FORMS;
  const isPicking = ({name}: Route) => names.includes(name);
  const routes: readonly Route[] = root.routes;
  const whole = countOnTop(routes, route => {
    const screens = screensOf(route);
    return screens.length > 0 && screens.every(isPicking);
  });
  const next = routes.at(-1 - whole)?.state;
  const inside = next ? countOnTop(next.routes, isPicking) : 0;
  if (next?.key && inside > 0) {
    rootNavigationRef.dispatch({...StackActions.pop(inside), target: next.key});
  }
  if (whole > 0) {
    rootNavigationRef.dispatch({...StackActions.pop(whole), target: root.key});
  }
}
