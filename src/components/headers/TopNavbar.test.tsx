import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {updateAuthToken} from '@/store/auth/authSlice';
import {setHeaderTheme} from '@/store/platform/platformSlice';
import {globalValues} from '@/utils/globalValues';

import TopNavbar from './TopNavbar';

test('runs the handlers that the page has now', () => {
  const calls: string[] = [];
  const bar = (name: string) => (
    <TopNavbar
      title="Basket"
      isBackEnabled
      overrideBackPress={() => calls.push(`back ${name}`)}
      isEditEnabled
      onEditPressed={() => calls.push(`edit ${name}`)}
    />
  );
  const {redraw} = renderOnScreen(bar('old'));
  redraw(bar('new'));
  fireEvent.press(screen.getByRole('button', {name: 'Go back'}));
  fireEvent.press(screen.getByRole('button', {name: 'Edit'}));
  expect(calls).toEqual(['back new', 'edit new']);
});

test('leaves a page whose own back step is blocked', () => {
  const {asked} = renderOnScreen(
    <TopNavbar isBackEnabled blockBackAction overrideBackPress={() => asked.push({type: 'own'})} />,
  );
  fireEvent.press(screen.getByRole('button', {name: 'Go back'}));
  expect(asked).toEqual([]);
});

test('a guest picks a place, a customer chooses among saved addresses', () => {
  const {store, asked} = renderOnScreen(<TopNavbar isLocationSelectionEnabled />);
  const tap = () => fireEvent.press(screen.getByTestId('top_nav_location_button'));

  tap();
  expect(asked).toMatchObject([
    {
      payload: {
        name: 'Common',
        params: {screen: 'Location', params: {OnlyForLocationChoose: true}},
      },
    },
  ]);
  expect(store.getState().modal.isMyAddressModalOpen).toBe(false);

  act(() => void store.dispatch(updateAuthToken('token')));
  tap();
  expect(asked).toHaveLength(1);
  expect(store.getState().modal.isMyAddressModalOpen).toBe(true);
});

test('the search field clears, and tells the page', () => {
  const typed: string[] = [];
  renderOnScreen(
    <TopNavbar
      isSearchbarEnabled
      searchPlaceHolder="Search"
      onSearchTextChange={text => typed.push(text)}
    />,
  );
  const clear = () => screen.queryByTestId('empty_search_button');
  expect(clear()).toBeNull();
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'tea');
  fireEvent.press(screen.getByTestId('empty_search_button'));
  expect(typed).toEqual(['tea', '']);
  expect(clear()).toBeNull();
});

test('takes the colours of the hero banner only while the page has one in view', () => {
  const {store} = renderOnScreen(<TopNavbar description="#12" />);
  const color = () => screen.getByText('#12').props.style.color;
  const plain = color();

  act(() => globalValues.toggleTopnavbar?.({isViewable: true}));
  expect(color()).toBe(plain);

  act(
    () => void store.dispatch(setHeaderTheme({image: 'x', bgColor: '#000000', textColor: 'gold'})),
  );
  act(() => globalValues.toggleTopnavbar?.({isViewable: true}));
  expect(color()).toBe('gold');
  act(() => globalValues.toggleTopnavbar?.());
  expect(color()).toBe(plain);
});
