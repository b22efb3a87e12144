import {NavigationContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {use} from 'react';
import {Button} from 'react-native';

import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import type {AssistantHistoryItem} from '@/records/assistant';
import {hideMaxBasketPopup} from '@/store/modal/modalSlice';

import {useMovaroAIActions} from './useMovaroAIActions';

// Here a lost product is given up after a moment.
jest.mock('@/utils/wait', () => ({wait: () => new Promise(resolve => setTimeout(resolve, 5))}));

type Entry = Partial<AssistantHistoryItem>;
const onOpenPage = jest.fn();

function Chat({history, session}: {history: Entry[]; session: string}) {
  const {runAction} = useMovaroAIActions({
    session_id: session,
    history: history.map(entry => ({type: 'action', role: 'assistant', ...entry})),
    onOpenPage,
  });
  const said = {type: 'action', id: 'a', action: 'add_to_cart', data: {products: [ware(1001001)]}};
  return <Button title="Say it" onPress={() => runAction(said)} />;
}

let sessions = 0;
/** A chat that `tell` adds to: as from the socket, all comes again each time. */
async function openChat({
  session = `talk${++sessions}`,
  configuration = {},
  history = [] as Entry[],
} = {}) {
  const draw = () => <Chat history={history} session={session} />;
  const {store, asked, redraw} = renderOnScreen(draw());
  await allowBaskets(store, configuration);
  const tell = (...news: Entry[]) => {
    history = [...history, ...news];
    act(() => redraw(draw()));
  };
  return {store, asked, tell, session, history};
}

let ids = 0;
const command = (action: string, ...products: object[]): Entry => ({
  id: `a${++ids}`,
  action,
  data: {products},
});
const press = async (name: string) => {
  const button = await screen.findByRole('button', {name: new RegExp(`^${name}$`, 'i')});
  await act(async () => fireEvent.press(button));
};

it('runs a command once, also when it is told by voice too, and after a restart', async () => {
  const history = [{...command('add_to_cart', {...ware(1001001), quantity: 2}), id: 'a'}];
  const {store, tell, session} = await openChat({history: []});
  tell(...history);
  await press('Say it');
  tell({type: 'message', content: 'Done'}, command('add_to_cart', ware(1002001)));
  await waitFor(() =>
    expect(heldBy(store)).toEqual({'1001_1': ['2 x 1001001'], '1002_1': ['1 x 1002001']}),
  );
  expect(store.getState().cart.ai_assistant_used).toBe(true);
  screen.unmount();

  const again = await openChat({session, history});
  again.tell(command('add_to_cart', ware(1002001)));
  await waitFor(() => expect(heldBy(again.store)).toEqual({'1002_1': ['1 x 1002001']}));
});

it('asks one question at a time, and adds what was agreed', async () => {
  const {store, tell} = await openChat();
  tell(command('add_to_cart', ware(9401001), ware(9402001), ware(9403001)));
  await press('Cancel');
  expect(heldBy(store)).toEqual({cart: ['1 x 9401001']});
  await press('Clear');
  await waitFor(() => expect(heldBy(store)).toEqual({cart: ['1 x 9403001']}));
});

it('waits for the sheet of full baskets before the next product', async () => {
  const {store, tell} = await openChat({configuration: {cross_vertical_baskets_max: 1}});
  tell(command('add_to_cart', ware(2001001), ware(2002001), ware(2001002)));
  const {modal} = store.getState();
  await waitFor(() =>
    expect(store.getState().modal.pendingBasketAdd?.product.product_id).toBe(2002001),
  );
  expect(heldBy(store)).toEqual({'2001_2': ['1 x 2001001']});
  expect(modal.maxBasketPopupVisible).toBe(false);
  act(() => void store.dispatch(hideMaxBasketPopup()));
  await waitFor(() => expect(heldBy(store)).toEqual({'2001_2': ['1 x 2001001', '1 x 2001002']}));
});

it.each([
  ['a basket', 1001001, 1001002],
  ['the legacy cart', 9401001, 9401002],
])('changes, removes and empties %s', async (_, first, second) => {
  const {store, tell} = await openChat();
  const lines = () => Object.values(heldBy(store)).flat();
  act(() => [first, second].forEach(id => add(store, ware(id, {per_customer_limit: 5}))));
  const [three, wrong, same] = [
    {id: String(first), quantity: '3'},
    {id: second, qty: -1},
    {id: second, qty: 1},
  ];
  tell(command('update_cart_quantity', three, wrong, same));
  await waitFor(() => expect(lines()).toEqual([`3 x ${first}`, `1 x ${second}`]));
  tell(command('update_cart_quantity', {id: first, qty: 6}));
  expect(await screen.findByText('Limit Reached: Max 5pc per customer.')).toBeTruthy();
  expect(lines()).toEqual([`3 x ${first}`, `1 x ${second}`]);
  tell(command('remove_from_cart', {id: first}, {product_id: second}));
  await waitFor(() => expect(lines()).toEqual([`1 x ${second}`]));
  tell({id: `c${++ids}`, action: 'clear_cart'});
  await press('Clear');
  await waitFor(() => expect(lines()).toEqual([]));
});

it('gives more of what is paid for, not of the free drink', async () => {
  const {store, tell} = await openChat();
  act(() => {
    add(store, ware(1001001), {is_redeemed_by_stamps: true});
    add(store, ware(1001001));
  });
  tell(command('update_cart_quantity', {id: 1001001, qty: 3}));
  await waitFor(() => expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001001', '3 x 1001001']}));
});

it('opens what needs a choice, and names what it has not found', async () => {
  const {store, asked, tell} = await openChat();
  const {vendor_id: _, ...unknown} = ware(1001009);
  const shown = {...ware(1001003), id: 77, product_id: 1001003, qty: 5};
  const card = {type: 'component', component_type: 'products', data: {products: [shown]}};
  tell(
    card,
    command(
      'add_to_cart',
      {...ware(1001002, {has_options: 1}), qty: 2, comments: 'no onions'},
      {id: 77, comments: 'no ice'},
      unknown,
    ),
  );
  expect(await screen.findByText(/Ware 1001009/)).toBeTruthy();
  await waitFor(() => expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001003']}));
  expect(store.getState().multiCart.baskets['1001_1']?.items[0]?.comments).toBe('no ice');
  expect(asked[0]?.payload).toMatchObject({
    name: 'PRODUCT_DETAILS',
    params: {item: {id: 1001002, comments: 'no onions'}, wantedUnits: 2},
  });
  expect(onOpenPage).toHaveBeenCalledTimes(1);
});

it('opens screens over the chat, and links', async () => {
  const {store, asked, tell} = await openChat();
  const go = (data: object) => tell({id: `n${++ids}`, action: 'navigation', data: {...data}});
  go({url: 'https://movaro.app'});
  go({navigation: 'Common', screen: ' ShoppingCart ', params: {platform_id: '5'}});
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(asked[0]?.payload).toEqual({
    name: 'MovaroAIDynamicModal',
    params: {
      navigatorName: 'Common',
      screenName: 'Basket',
      params: {platform_id: '5', isMovaroAI: true},
    },
  });
  const {platform, movaroAI} = store.getState();
  expect([platform.platform_id, movaroAI.isAiFlowActive]).toEqual([5, true]);
});

it('opens nothing over what the customer has gone on to', async () => {
  const history = [
    {id: `n${++ids}`, action: 'navigation', data: {navigation: 'Common', screen: 'Cart'}},
    command('add_to_cart', ware(1001001), ware(1001002, {has_options: 1})),
  ];
  const session = `talk${++sessions}`;
  function CoveredChat() {
    const page = use(NavigationContext);
    return (
      <NavigationContext value={page && Object.assign({}, page, {isFocused: () => false})}>
        <Chat history={history} session={session} />
      </NavigationContext>
    );
  }
  const {store, asked} = renderOnScreen(<CoveredChat />);
  expect(await screen.findByText('Not added to the basket: Ware 1001002')).toBeTruthy();
  expect(Object.values(heldBy(store)).flat()).toEqual(['1 x 1001001']);
  expect(asked).toEqual([]);
});
