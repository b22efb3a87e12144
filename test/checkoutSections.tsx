import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {Alert} from 'react-native';

import {textTable} from '@dev-backend/texts/textTable';

import {responseOperation} from '@/store/orderPlacing/orderPlacingSlice';
import {askVerify, readVerify} from '@/store/orderPlacing/verify';
import type {AppDispatch} from '@/store/store';

import {startWith} from './carts';
import {renderOnScreen} from './renderOnScreen';

/** Verifies five of the vendor's first product for customer 102, and keeps an accepted reply. */
export const verifyOrder =
  (vendor_id: number, voucher_code = '') =>
  async (dispatch: AppDispatch) => {
    const ProductList = [{id: vendor_id * 1000 + 1, Quantity: 5}];
    const order_info = {vendor_id, address_id: 1021, ProductList};
    const data = await askVerify({order_info, voucher_code});
    const {refusal} = readVerify(data);
    if (!refusal) {
      dispatch(responseOperation({data, code: voucher_code}));
    }
    return {refusal};
  };

/** Draws sections of a checkout over the verified order of a vendor. */
export async function renderSections(sections: ReactElement, vendorId: number) {
  const alerts = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  alerts.mockClear();
  const drawn = renderOnScreen(sections, {customer: 102});
  const verifyAgain = () => act(() => drawn.store.dispatch(verifyOrder(vendorId)));
  await waitFor(() => expect(drawn.store.getState().splash._persist.rehydrated).toBe(true));
  act(() => void startWith(drawn.store, {language_keys: textTable.keys}));
  await verifyAgain();
  return {
    ...drawn,
    verifyAgain,
    messages: () => alerts.mock.calls.map(([, message]) => message),
    /** Presses a button of the latest alert, once it has one of that name. */
    answer: async (name: string) => {
      const button = () => alerts.mock.lastCall?.[2]?.find(({text}) => text === name);
      await waitFor(() => expect(button()).toBeDefined());
      act(() => button()?.onPress?.());
    },
  };
}

export const type = async (label: string, typed: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), typed);
