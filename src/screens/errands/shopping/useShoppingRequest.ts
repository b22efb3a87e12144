import {useState} from 'react';

import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import type {Question} from '@/records/common';
import type {BuyAndDeliverRequest} from '@/records/routes/errands';
import {isCancelled, isCertainRefusal} from '@/services/api/errors';
import {followEditedAddress} from '@/shop/cart/followEditedAddress';
import {useSavedAddress} from '@/shop/cart/useSavedAddress';
import {placeUnderWay} from '@/store/app/deliveryPoint';
import {recordFlowStep} from '@/store/app/recordFlowStep';
import {saveData} from '@/store/errands/buyAndDeliverSlice';
import {errandFields} from '@/store/errands/errandFields';
import {placeOrderApi} from '@/store/errands/errandRequests';
import {errandSubject} from '@/store/errands/errandSubject';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {keepChoice} from '@/store/keptChoices/keptChoicesSlice';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';

import {findSentList} from './findSentList';

export type ListItem = BuyAndDeliverRequest['items'][number];

const SCREEN = {'Screen Name': 'Buy and deliver'};

/** Sends a list to the shops, which answer with their offers. */
export function useShoppingRequest(items: ListItem[], comment: string) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const notice = useNotice();
  const go = useGo();
  const gate = useSignInGate();
  const {ensureAddress} = useSavedAddress();
  const {send, isBusy} = useSend();
  const [question, setQuestion] = useState<Question>();

  function recordFailure(message: string, error: unknown) {
    const told = {...SCREEN, message, Items: items};
    if (!isCertainRefusal(error)) {
      const failed = {...told, request_status: 'failed', error_type: 'network_or_exception'};
      dispatch(recordFlowStep('buy_and_deliver_request_failed', failed));
      return;
    }
    const refused = {...told, error_type: 'api_error'};
    dispatch(
      recordFlowStep('buy_and_deliver_request_submitted', {
        ...refused,
        request_status: 'failed',
      }),
    );
    dispatch(recordFlowStep('buy_and_deliver_request_failed', refused));
  }

  function placeOrder(is_confirmed: boolean) {
    haptic('impactLight');
    const delivery_address = readState().app.deliveryDetails?.address_id;
    if (!gate() || !ensureAddress() || !delivery_address) {
      return;
    }
    dispatch(saveData({items, comment}));
    const before = readState().orders.ordeListHome;
    void send({
      request: async () => {
        // Another address may have been chosen just now, or this one edited since.
        dispatch(followEditedAddress());
        await placeUnderWay();
        const state = readState();
        const body: BuyAndDeliverRequest = {
          ...errandFields(state),
          delivery_address: state.app.deliveryDetails?.address_id ?? delivery_address,
          items,
          comment,
          is_confirmed,
          location_id: undefined,
        };
        return dispatch(placeOrderApi(body))
          .unwrap()
          .catch(async (error: unknown) => {
            const isUnknown = !isCancelled(error) && !isCertainRefusal(error);
            const id =
              isUnknown && (await dispatch(findSentList(items, before)).catch(() => undefined));
            if (!id) {
              throw error;
            }
            return {id, order_id: id, confirmation_popup: undefined};
          });
      },
      keep({order_id, id = order_id, confirmation_popup}) {
        if (id !== undefined && !confirmation_popup) {
          // Its checkout begins with this note: the one that is sent from there takes its place.
          const value = {written: '', comment};
          dispatch(keepChoice({about: [errandSubject(id)], name: 'note', value}));
        }
        // Home shows it, also to whoever has left before the answer.
        void dispatch(getOrdersActionHome(CURRENT_ORDERS));
      },
      onDone: ({id, order_id = id, confirmation_popup}) => {
        dispatch(
          recordFlowStep('buy_and_deliver_request_submitted', {
            ...SCREEN,
            'Order ID': order_id,
            Items: items,
            request_status: 'success',
            order_id,
            items_count: items.length,
            has_confirmation_popup: confirmation_popup !== undefined,
          }),
        );
        setQuestion(confirmation_popup);
        if (confirmation_popup) {
          return;
        }
        if (order_id === undefined) {
          // It has been taken, under a number that only the list of orders tells.
          go('Private', 'Orders');
        } else {
          go('Private', 'RequestSuccessPage', {order_id: id ?? order_id});
        }
      },
      onFailed: (message, error) => {
        setQuestion(undefined);
        recordFailure(message, error);
        notice(message, {isDismissible: true});
      },
    });
  }

  return {placeOrder, isSending: isBusy, question, dismiss: () => setQuestion(undefined)};
}
