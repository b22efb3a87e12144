import {CommonActions, StackActions} from '@react-navigation/native';

import {isAssistantOpen} from '@/hooks/moves';
import {rootNavigationRef} from '@/navigation/rootReference';

const FORMS = ['Location', 'Locations', 'NewAddress', 'AddressFields'];
const LISTS = ['Addresses', 'AddressesList', 'AddressesListEdit', 'GCCAddresses'];
const ALL = [...FORMS, ...LISTS];
/**
 * Forms and checkouts: after a new address the customer returns to them instead of going to the basket,
 * which knows nothing of an errand, a ticket, a ration or what was filled in.
 */
const WAITING = [
  'PickAndDrop',
  'BuyAndDeliver',
  'PlaceOrder',
  'MultiCheckoutScreen',
  'TAMWEEN_NAVIGATOR',
  'EventPersonDetails',
  'EventCheckout',
];

type Route = {
  name: string;
  params?: object;
  state?: {key?: string; routes: readonly Route[]};
};

/** The screens of a stack; one that was only just opened knows its first one by its params. */
function screensOf({state, params}: Route): readonly Route[] {
  return state?.routes ?? (params && 'screen' in params ? [{name: String(params.screen)}] : []);
}

const rootRoutes = (): readonly Route[] =>
  rootNavigationRef.isReady() ? (rootNavigationRef.getRootState()?.routes ?? []) : [];

/** Whether the first page below the screens called `names` is one of `wanted`. */
const isUnder = (names: string[], wanted: string[]): boolean => {
  const page = rootRoutes()
    .flatMap(screensOf)
    .findLast(({name}) => !names.includes(name));
  return page !== undefined && wanted.includes(page.name);
};

const countOnTop = (routes: readonly Route[], isWanted: (route: Route) => boolean): number => {
  const below = routes.findLastIndex(route => !isWanted(route));
  return routes.length - 1 - below;
};

function leave(names: string[]) {
  const isLeft = ({name}: Route) => names.includes(name);
  const routes = rootRoutes();
  const whole = countOnTop(routes, route => {
    const screens = screensOf(route);
    return screens.length > 0 && screens.every(isLeft);
  });
  const next = routes.at(-1 - whole)?.state;
  const inside = next ? countOnTop(next.routes, isLeft) : 0;
  if (next?.key && inside > 0) {
    rootNavigationRef.dispatch({...StackActions.pop(inside), target: next.key});
  }
  if (whole > 0) {
    const root = rootNavigationRef.getRootState()?.key;
    rootNavigationRef.dispatch({...StackActions.pop(whole), target: root});
  }
}

/**
 * Closes the address screens on top, however many there are and whichever stacks they are in: the
 * customer is back on the page that wanted an address.
 */
export const leaveAddressScreens = () => leave(ALL);

/** Closes map and form, and keeps the list that they were opened from. */
export const leaveAddressForms = () => leave(FORMS);

/**
 * Opens the basket after a new address, unless a page asked for the address and waits for it. The
 * basket's tab would close the assistant's chat, so there the customer returns to the cart over it.
 */
export function goOnToBasket() {
  if (isAssistantOpen() || isUnder(ALL, WAITING)) {
    leaveAddressScreens();
  } else {
    rootNavigationRef.navigate('Bottom', {screen: 'Basket'});
  }
}

/** Shows the address list after an edit, also when the edit began in the chooser sheet. */
export function goOnToAddresses() {
  if (isUnder(FORMS, LISTS)) {
    leaveAddressForms();
  } else {
    const forms = rootRoutes().at(-1)?.state?.key;
    const list = CommonActions.reset({index: 0, routes: [{name: 'AddressesList'}]});
    rootNavigationRef.dispatch({...list, target: forms});
  }
}
