import {screen} from '@testing-library/react-native';
import {forwardRef, memo} from 'react';
import {Text} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {useLoad} from '@/hooks/useLoad';

function useShop(id: number) {
  return <Text>{useLoad(async () => `Shop ${id}`, id).reply}</Text>;
}

it.each([
  ['memo', memo(({id}: {id: number}) => useShop(id))],
  ['forwardRef', forwardRef(({id}: {id: number}, _ref) => useShop(id))],
])('gives an effect the present values inside %s', async (_, Row) => {
  const {redraw} = renderOnScreen(<Row id={1} />);
  await screen.findByText('Shop 1');
  redraw(<Row id={2} />);
  expect(await screen.findByText('Shop 2')).toBeTruthy();
});
